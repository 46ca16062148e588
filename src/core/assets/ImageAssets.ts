import type {ImageSourcePropType} from 'react-native';

import {getCoreImage} from './getCoreImage';

/** Gives the picture for a name, or nothing when it has none. */
type ImageGetter = (name: string) => ImageSourcePropType | null;

/** The one added last is asked first. */
const getters: ImageGetter[] = [getCoreImage];

/**
 * Phones choose among a picture's three sizes by themselves. A browser is given the address of the smallest, a blur on any
 * phone: the largest lies beside it.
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

/** The pictures shipped with the app, by name. A getter added later can replace a picture or bring new ones. */
export const ImageAssets = {
  addGetter: (getter: ImageGetter) => {
    getters.unshift(getter);
  },
  getOptional,
  /** Never empty-handed: a name without a picture gives the default one and a line in the log. */
  get: (name: string): ImageSourcePropType => {
    const image = getOptional(name);
    if (image) return image;
    console.warn(`!! Not found asset: ${name}`);
    return sharpen(require('./default-image.png'));
  },
};
