import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import * as Picker from 'expo-image-picker';

import {MAX_SIDE} from './maxSide';
import type {ImagePicker, PickedImage} from './types';

const options: Picker.ImagePickerOptions = {mediaTypes: ['images'], allowsEditing: true, aspect: [1, 1]};

/** Saves a smaller copy. It lacks the place where the photo was taken, which Android's picker leaves in the file. */
const toPicture = async ({assets}: Picker.ImagePickerResult): Promise<PickedImage | null> => {
  const image = assets?.[0];
  if (!image) return null;
  const context = ImageManipulator.manipulate(image.uri).resize({width: Math.min(image.width, MAX_SIDE)});
  const format = image.mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const {uri} = await (await context.renderAsync()).saveAsync({compress: 0.8, format});
  return {uri};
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
