import {bytesToHex, hexToBytes} from '../bytes';

import type {SlowHash} from './types';

/** A tenth of a second on a phone: not felt after the last digit, and long for whoever has to try them all. */
const ROUNDS = 200_000;
const SALT_LENGTH = 16;

type Bytes = Uint8Array<ArrayBuffer>;

type Parts = {
  randomBytes: (length: number) => Bytes;
  /** PBKDF2 with SHA-256: 32 bytes. */
  derive: (secret: string, salt: Bytes, rounds: number) => Promise<Uint8Array>;
};

/** A hash is written as `rounds.salt.result`, so that one made with fewer rounds can still be read later. */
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
