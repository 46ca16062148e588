import * as Picker from 'expo-image-picker';

import type {ImagePicker, PickedImage} from './types';

const options: Picker.ImagePickerOptions = {mediaTypes: ['images'], allowsEditing: true, aspect: [1, 1], quality: 0.8};

const toPicture = ({assets}: Picker.ImagePickerResult): PickedImage | null => {
  const image = assets?.[0];
  if (!image) return null;
  const {uri, fileName, mimeType, width, height} = image;
  return {uri, fileName: fileName ?? uri.split('/').pop()!, type: mimeType ?? 'image/jpeg', width, height};
};

export const imagePicker: ImagePicker = {
  takePhoto: async () => {
    const {granted} = await Picker.requestCameraPermissionsAsync();
    if (!granted) throw new Error('permission');
    return toPicture(await Picker.launchCameraAsync(options));
  },
  // Needs no permission for the photo library, as the phone's own picker only returns the chosen picture.
  chooseFromLibrary: async () => toPicture(await Picker.launchImageLibraryAsync(options)),
};
