import type {ImageCache} from './types';

export const imageCache: ImageCache = {
  clear: async () => {
    // Imported here, as it isn't needed at the app's start.
    const {Image} = await import('expo-image');
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
