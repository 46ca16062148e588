import crypto from 'react-native-quick-crypto';

import {deriveKeyAndIv, HEADER_LENGTH, makeHeader, readSalt, SALT_LENGTH} from './openSsl';
import type {Cipher} from './types';

const {Buffer} = crypto;

// Native code throughout, including text conversion: takes a few milliseconds per megabyte.
export const cipher: Cipher = {
  encrypt: async (text, passphrase) => {
    const salt = new Uint8Array(crypto.randomBytes(SALT_LENGTH));
    const {key, iv} = deriveKeyAndIv(passphrase, salt);
    const encryption = crypto.createCipheriv('aes-256-cbc', key, iv);
    const parts = [Buffer.from(makeHeader(salt)), encryption.update(text, 'utf8'), encryption.final()];
    return Buffer.concat(parts).toString('base64');
  },
  decrypt: async (text, passphrase) => {
    const bytes = new Uint8Array(crypto.binaryLikeToArrayBuffer(text, 'base64'));
    const {key, iv} = deriveKeyAndIv(passphrase, readSalt(bytes));
    const decryption = crypto.createDecipheriv('aes-256-cbc', key, iv);
    const plain = Buffer.concat([decryption.update(bytes.subarray(HEADER_LENGTH)), decryption.final()]);
    return crypto.ab2str(crypto.binaryLikeToArrayBuffer(plain), 'utf8');
  },
};
