import type {ImageSourcePropType} from 'react-native';

import {getCoreImage} from './getCoreImage';

/** Gives the picture for a name, or nothing when it has none. */
type ImageGetter = (name: string) => ImageSourcePropType | null;

/** The one added last is asked first. */
const getters: ImageGetter[] = [getCoreImage];

const getOptional = (name: string): ImageSourcePropType | null => {
  if (!name) return null;
  for (const getImage of getters) {
    const image = getImage(name);
    if (image) return image;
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
    return require('./default-image.png');
  },
};
