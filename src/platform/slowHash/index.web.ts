import {createSlowHash} from './createSlowHash';

export const slowHash = createSlowHash({
  randomBytes: (length) => crypto.getRandomValues(new Uint8Array(length)),
  derive: async (secret, salt, rounds) => {
    const key = await crypto.subtle.importKey('raw', new TextEncoder().encode(secret), 'PBKDF2', false, ['deriveBits']);
    return new Uint8Array(
      await crypto.subtle.deriveBits({name: 'PBKDF2', hash: 'SHA-256', salt, iterations: rounds}, key, 256),
    );
  },
});
