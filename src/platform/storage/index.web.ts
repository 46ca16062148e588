import {del, get, keys, set} from 'idb-keyval';

import type {Storage} from './types';

const database: Storage = {
  getItem: async (key) => (await get<string>(key)) ?? null,
  setItem: (key, value) => set(key, value),
  removeItem: (key) => del(key),
  keys: () => keys<string>(),
};

const createMemoryStorage = (): Storage => {
  const entries = new Map<string, string>();
  return {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    removeItem: async (key) => void entries.delete(key),
    keys: async () => [...entries.keys()],
  };
};

// Where a browser refuses to store anything (and in Node) the app works all the same, until it is closed.
export const storage: Storage = typeof indexedDB === 'undefined' ? createMemoryStorage() : database;
