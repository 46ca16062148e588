import type {ImageSourcePropType} from 'react-native';

import {getCoreImage} from './getCoreImage';

/** Returns the picture for a name, or null if it has none. */
type ImageGetter = (name: string) => ImageSourcePropType | null;

/** The getter added last comes first. */
const getters: ImageGetter[] = [getCoreImage];

/**
 * Phones automatically choose one of a picture's three sizes. Browsers get the address of the smallest one, which is
 * blurred on phones' screens, so it is replaced by the address of the largest.
 */
const sharpen = (image: ImageSourcePropType): ImageSourcePropType => {
  const {uri} = image as {uri?: string};
  return uri ? {...(image as object), uri: uri.replace(/^(\/.*)(\.png)$/, '$1@3x$2')} : image;
};

const getOptional = (name: string): ImageSourcePropType | null => {
  if (!name) return null;
  for (const getImage of getters) {
    const image = getImage(name);
    if (image) return sharpen(image);
  }
  return null;
};

/** The pictures shipped with the app, by name. A getter added later can replace a picture or add new ones. */
export const ImageAssets = {
  addGetter: (getter: ImageGetter) => {
    getters.unshift(getter);
  },
  getOptional,
  /** Returns the default picture and logs a warning if there is none with this name. */
  get: (name: string): ImageSourcePropType => {
    const image = getOptional(name);
    if (image) return image;
    console.warn(`!! Not found asset: ${name}`);
    return sharpen(require('./default-image.png'));
  },
};
