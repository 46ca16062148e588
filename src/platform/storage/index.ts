import {Storage as database} from 'expo-sqlite/kv-store';

import type {Storage} from './types';

export const storage: Storage = {
  getItem: (key) => database.getItemAsync(key),
  setItem: (key, value) => database.setItemAsync(key, value),
  removeItem: async (key) => {
    await database.removeItemAsync(key);
  },
  keys: () => database.getAllKeysAsync(),
};
