import {bytesToHex, hexToBytes} from '../bytes';
import type {SlowHash} from './types';

/** Takes 0.1 s on a phone: not noticeable after entering a PIN, but slow for trying out all of them. */
const ROUNDS = 200_000;
const SALT_LENGTH = 16;

type Bytes = Uint8Array<ArrayBuffer>;

type Parts = {
  randomBytes: (length: number) => Bytes;
  /** PBKDF2 with SHA-256: 32 bytes. */
  derive: (secret: string, salt: Bytes, rounds: number) => Promise<Uint8Array>;
};

/** Hashes have the form `rounds.salt.result`, so that old ones can still be checked after a change of `ROUNDS`. */
export const createSlowHash = ({randomBytes, derive}: Parts): SlowHash => {
  const write = async (secret: string, salt: Bytes, rounds: number) =>
    [rounds, bytesToHex(salt), bytesToHex(await derive(secret, salt, rounds))].join('.');
  return {
    create: (secret) => write(secret, randomBytes(SALT_LENGTH), ROUNDS),
    matches: async (secret, hash) => {
      const [rounds, salt = ''] = hash.split('.');
      return hash === (await write(secret, hexToBytes(salt), Number(rounds)));
    },
  };
};
