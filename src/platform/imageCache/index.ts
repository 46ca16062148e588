import {Directory, Paths} from 'expo-file-system';

import type {ImageCache} from './types';

/** Where Expo's packages leave photos that were taken or chosen for a contact, and the smaller copies of them. */
const PICKED = ['ImagePicker', 'ImageManipulator'];

export const imageCache: ImageCache = {
  clear: async () => {
    // Imported here, as it isn't needed at the app's start.
    const {Image} = await import('expo-image');
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
    for (const name of PICKED) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
  },
};
