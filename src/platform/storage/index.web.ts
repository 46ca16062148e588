import {clear, delMany, getMany, keys, set} from 'idb-keyval';

import type {Storage} from './types';

/**
 * Combines simultaneous calls into one for all keys: at the start every module reads its entry, and at a login every
 * module deletes it.
 */
const together = <Value>(run: (keys: string[]) => Promise<Value[] | void>) => {
  let next: {keys: string[]; values: Promise<Value[] | void>} | null = null;
  return async (key: string): Promise<Value | undefined> => {
    if (!next) {
      const keys: string[] = [];
      const values = Promise.resolve().then(() => {
        next = null;
        return run(keys);
      });
      next = {keys, values};
    }
    const {keys, values} = next;
    const place = keys.push(key) - 1;
    return (await values)?.[place];
  };
};

const read = together<string | undefined>((wanted) => getMany(wanted));
const remove = together<never>((unwanted) => delMany(unwanted));

const database: Storage = {
  getItem: async (key) => (await read(key)) ?? null,
  setItem: (key, value) => set(key, value),
  removeItem: remove,
  keys: () => keys<string>(),
  destroy: () => clear(),
};

const createMemoryStorage = (): Storage => {
  const entries = new Map<string, string>();
  return {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    removeItem: async (key) => void entries.delete(key),
    keys: async () => [...entries.keys()],
    destroy: async () => entries.clear(),
  };
};

// Without a database, as in Node, the data is kept in memory until the app is closed.
export const storage: Storage = typeof indexedDB === 'undefined' ? createMemoryStorage() : database;
