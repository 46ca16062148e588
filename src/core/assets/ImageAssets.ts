import type {ImageSourcePropType} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import {getCoreImage} from './getCoreImage';

/** Gives the picture for a name, or nothing when it has none. */
type ImageGetter = (name: string) => ImageSourcePropType | null;

/** The one added last is asked first. */
const getters: ImageGetter[] = [getCoreImage];

/**
 * Phones choose among a picture's three sizes by themselves. A browser is given the address of the smallest, which would
 * be a blur on any phone; the others lie beside it.
 */
const sharpen = (image: ImageSourcePropType): ImageSourcePropType => {
  const {uri} = image as {uri?: string};
  const size = Math.min(Math.ceil(DeviceMetrics.scale), 3);
  if (!uri || size < 2) return image;
  return {...(image as object), uri: uri.replace(/(\.[\da-f]{32})(\.png)$/, `$1@${size}x$2`)};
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
    return require('./default-image.png');
  },
};
