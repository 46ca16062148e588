import type {ImageCache} from './types';

/** How long a browser keeps a picture is between it and the site. */
export const imageCache: ImageCache = {clear: async () => undefined};
