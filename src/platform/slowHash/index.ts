import crypto from 'react-native-quick-crypto';

import {createSlowHash} from './createSlowHash';

export const slowHash = createSlowHash({
  randomBytes: (length) => new Uint8Array(crypto.randomBytes(length)),
  derive: (secret, salt, rounds) =>
    new Promise((resolve, reject) => {
      crypto.pbkdf2(secret, salt, rounds, 32, 'sha256', (error, key) =>
        key ? resolve(new Uint8Array(key)) : reject(error),
      );
    }),
});
