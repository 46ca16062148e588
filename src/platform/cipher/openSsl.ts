import {concatBytes} from '../bytes';
import {md5} from './md5';

export const SALT_LENGTH = 8;

/** `Salted__` */
const MARKER = new Uint8Array([0x53, 0x61, 0x6c, 0x74, 0x65, 0x64, 0x5f, 0x5f]);
export const HEADER_LENGTH = MARKER.length + SALT_LENGTH;

/**
 * OpenSSL's derivation of key (32 bytes) and initialisation vector (16 bytes) from passphrase and salt: a chain of MD5
 * hashes, one iteration. Long outdated, but the data stored on users' phones is encrypted this way.
 */
export const deriveKeyAndIv = (passphrase: string, salt: Uint8Array) => {
  const secret = concatBytes(new TextEncoder().encode(passphrase), salt);
  const first = md5(secret);
  const second = md5(concatBytes(first, secret));
  return {key: concatBytes(first, second), iv: md5(concatBytes(second, secret))};
};

/** Returns the salt of a text in OpenSSL's salted form; throws for any other text. */
export const readSalt = (bytes: Uint8Array) => {
  if (bytes.length <= HEADER_LENGTH || !MARKER.every((byte, i) => bytes[i] === byte)) {
    throw new Error('not an encrypted text');
  }
  return bytes.slice(MARKER.length, HEADER_LENGTH);
};

export const makeHeader = (salt: Uint8Array) => concatBytes(MARKER, salt);
