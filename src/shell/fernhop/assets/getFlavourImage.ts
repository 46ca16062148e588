import type {ImageSourcePropType} from 'react-native';

const images: Record<string, () => ImageSourcePropType> = {
  'empty-states/survey-empty': () => require('./empty-states/survey-empty.png'),
  'tabs/contacts': () => require('./tabs/profile-tab.png'),
  'tabs/contacts-active': () => require('./tabs/profile-tab-active.png'),
};

/** Pictures that this edition adds to the core's, or shows in their place. */
export const getFlavourImage = (name: string) => (Object.hasOwn(images, name) ? images[name]() : null);
