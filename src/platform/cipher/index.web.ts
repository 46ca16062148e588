import {schedule} from '../schedule';
import {decryptInPieces, encryptInPieces, importKey} from './aesInPieces';
import {fromBase64, toBase64} from './base64';
import {deriveKeyAndIv, HEADER_LENGTH, makeHeader, readSalt, SALT_LENGTH} from './openSsl';
import type {Cipher} from './types';
import {encodeText} from './utf8';

const getEncryptedLength = (length: number) => (Math.floor(length / 16) + 1) * 16;

export const cipher: Cipher = {
  encrypt: async (text, passphrase) => {
    const salt = crypto.getRandomValues(new Uint8Array(SALT_LENGTH));
    const {key, iv} = deriveKeyAndIv(passphrase, salt);
    const plain = await encodeText(text);
    const bytes = new Uint8Array(HEADER_LENGTH + getEncryptedLength(plain.length));
    bytes.set(makeHeader(salt));
    await encryptInPieces(await importKey(key), iv, plain, bytes, HEADER_LENGTH);
    return toBase64(bytes);
  },
  decrypt: async (text, passphrase) => {
    const bytes = await fromBase64(text);
    const {key, iv} = deriveKeyAndIv(passphrase, readSalt(bytes));
    const decoder = new TextDecoder('utf-8', {fatal: true});
    const pieces: string[] = [];
    await decryptInPieces(await importKey(key), iv, bytes.subarray(HEADER_LENGTH), (piece) => {
      pieces.push(decoder.decode(piece, {stream: true}));
    });
    pieces.push(decoder.decode());
    const plain = pieces.join('');
    await schedule.pause();
    return plain;
  },
};
