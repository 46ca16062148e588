import {requireNativeModule} from 'expo';
import {defaultDatabaseDirectory, deleteDatabaseAsync} from 'expo-sqlite';
import {Storage as database} from 'expo-sqlite/kv-store';
import {Platform} from 'react-native';

import type {Storage} from './types';

/** What the app keeps of a site is other people's personal data: it goes into nobody's cloud. */
const leaveOutOfBackup = () => {
  // Android knows it from the app's manifest.
  if (Platform.OS !== 'ios') return;
  try {
    requireNativeModule<{leaveOut(folder: string): void}>('Backup').leaveOut(defaultDatabaseDirectory);
  } catch (error) {
    console.warn('The storage cannot be kept out of backups:', error);
  }
};
leaveOutOfBackup();

/** The package's own name for it. */
const FILE = 'ExpoSQLiteStorage';

export const storage: Storage = {
  getItem: (key) => database.getItemAsync(key),
  setItem: (key, value) => database.setItemAsync(key, value),
  removeItem: async (key) => {
    await database.removeItemAsync(key);
  },
  keys: () => database.getAllKeysAsync(),
  destroy: async () => {
    await database.closeAsync();
    await deleteDatabaseAsync(FILE);
  },
};
