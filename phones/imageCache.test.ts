import {File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';

import {imageCache} from '../src/platform/imageCache';

jest.mock('expo-image', () => ({Image: {clearMemoryCache: jest.fn(), clearDiskCache: jest.fn()}}));

test(`on ${Platform.OS}, a logout also deletes photos that were taken for a contact`, async () => {
  const photos = ['ImagePicker', 'ImageManipulator'].map((folder) => new File(Paths.cache, folder, 'ada.jpg'));
  photos.forEach((photo) => photo.create({intermediates: true}));
  await imageCache.clear();
  expect(photos.filter(({exists}) => exists)).toEqual([]);
  await imageCache.clear();
});
