import type {ImageCache} from './types';

/** Browsers manage their picture cache themselves, following the site's headers. */
export const imageCache: ImageCache = {clear: async () => undefined};
