import {del, getMany, keys, set} from 'idb-keyval';

import type {Storage} from './types';

type Values = Promise<(string | undefined)[]>;

let together: {wanted: string[]; values: Values} | null = null;

/** What is asked for at the same moment is read in one go: at the start every module wants its entry. */
const read = async (key: string): Promise<string | undefined> => {
  if (!together) {
    const wanted: string[] = [];
    const values: Values = Promise.resolve().then(() => {
      together = null;
      return getMany<string>(wanted);
    });
    together = {wanted, values};
  }
  const {wanted, values} = together;
  const place = wanted.push(key) - 1;
  return (await values)[place];
};

const database: Storage = {
  getItem: async (key) => (await read(key)) ?? null,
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
