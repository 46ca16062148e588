import {deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY} from 'expo-secure-store';

import type {SecureStorage} from './types';

// Bound to this phone, so that backups don't carry credentials to another one.
const options = {keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY};

export const secureStorage: SecureStorage = {
  getItem: (key) => getItemAsync(key, options),
  setItem: (key, value) => setItemAsync(key, value, options),
  removeItem: (key) => deleteItemAsync(key, options),
};
