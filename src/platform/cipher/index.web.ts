import {fromBase64, toBase64} from './base64';
import {deriveKeyAndIv, HEADER_LENGTH, makeHeader, readSalt, SALT_LENGTH} from './openSsl';
import type {Cipher} from './types';

const importKey = (key: Uint8Array<ArrayBuffer>) =>
  crypto.subtle.importKey('raw', key, 'AES-CBC', false, ['encrypt', 'decrypt']);

export const cipher: Cipher = {
  encrypt: async (text, passphrase) => {
    const salt = crypto.getRandomValues(new Uint8Array(SALT_LENGTH));
    const {key, iv} = deriveKeyAndIv(passphrase, salt);
    const plain = new TextEncoder().encode(text);
    const encrypted = await crypto.subtle.encrypt({name: 'AES-CBC', iv}, await importKey(key), plain);
    const bytes = new Uint8Array(HEADER_LENGTH + encrypted.byteLength);
    bytes.set(makeHeader(salt));
    bytes.set(new Uint8Array(encrypted), HEADER_LENGTH);
    return toBase64(bytes);
  },
  decrypt: async (text, passphrase) => {
    const bytes = await fromBase64(text);
    const {key, iv} = deriveKeyAndIv(passphrase, readSalt(bytes));
    const encrypted = bytes.subarray(HEADER_LENGTH);
    const plain = await crypto.subtle.decrypt({name: 'AES-CBC', iv}, await importKey(key), encrypted);
    return new TextDecoder('utf-8', {fatal: true}).decode(plain);
  },
};
