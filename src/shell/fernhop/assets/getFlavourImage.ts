import type {ImageSourcePropType} from 'react-native';

const images: Record<string, () => ImageSourcePropType> = {
  'empty-states/survey-empty': () => require('./empty-states/survey-empty.png'),
  'tabs/contacts': () => require('./tabs/profile-tab.png'),
  'tabs/contacts-active': () => require('./tabs/profile-tab-active.png'),
};

/** Returns this edition's own pictures, which are added to the core's or replace them. */
export const getFlavourImage = (name: string) => (Object.hasOwn(images, name) ? images[name]() : null);
