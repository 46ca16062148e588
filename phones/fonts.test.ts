import {loadAsync} from 'expo-font';
import {Platform} from 'react-native';

import type {RootState} from '../src/core/store/RootState';
import {loadFirstFaces} from '../src/shell/start/fonts';

jest.mock('expo-font', () => ({loadAsync: jest.fn()}));

test(`on ${Platform.OS}, the face of the calendar's dates is loaded before the first screen`, async () => {
  await loadFirstFaces({auth: {userId: '7'}, pinCode: {usePinCode: 'no'}} as RootState);
  const faces = jest.mocked(loadAsync).mock.calls.flatMap(([files]) => Object.keys(files));
  expect(faces).toEqual(Platform.OS === 'ios' ? ['SourceSansPro-Light'] : []);
});
