import * as Picker from 'expo-image-picker';

import type {ImagePicker, PickedImage} from './types';

const options: Picker.ImagePickerOptions = {mediaTypes: ['images'], allowsEditing: true, aspect: [1, 1]};

const pick = async (
  requestPermission: () => Promise<{granted: boolean}>,
  launch: typeof Picker.launchCameraAsync,
): Promise<PickedImage | null> => {
  const {granted} = await requestPermission();
  if (!granted) throw new Error('permission');
  const {assets} = await launch(options);
  const image = assets?.[0];
  if (!image) return null;
  const {uri, fileName, mimeType, width, height} = image;
  return {uri, fileName: fileName ?? uri.split('/').pop()!, type: mimeType ?? 'image/jpeg', width, height};
};

export const imagePicker: ImagePicker = {
  takePhoto: () => pick(Picker.requestCameraPermissionsAsync, Picker.launchCameraAsync),
  chooseFromLibrary: () => pick(Picker.requestMediaLibraryPermissionsAsync, Picker.launchImageLibraryAsync),
};
