import {requireNativeModule} from 'expo';
import {defaultDatabaseDirectory, deleteDatabaseAsync} from 'expo-sqlite';
import {Storage as database} from 'expo-sqlite/kv-store';
import {Platform} from 'react-native';

import type {Storage} from './types';

/** Excludes the database from cloud backups, since it contains other people's personal data. */
const leaveOutOfBackup = () => {
  // On Android, the app's manifest does this.
  if (Platform.OS !== 'ios') return;
  try {
    requireNativeModule<{leaveOut(folder: string): void}>('Backup').leaveOut(defaultDatabaseDirectory);
  } catch (error) {
    console.warn('The storage cannot be kept out of backups:', error);
  }
};
leaveOutOfBackup();

/** The database name used by `expo-sqlite/kv-store`. */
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
