import type {ImageCache} from './types';

export const imageCache: ImageCache = {
  clear: async () => {
    // The app's start has no use for it.
    const {Image} = await import('expo-image');
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
