import {MAX_SIDE} from './maxSide';
import type {ImagePicker, PickedImage} from './types';

/** Kept here while the user chooses: Safari discards an element that nothing refers to, and never reports the file. */
let input: HTMLInputElement;

const chooseFile = (withCamera: boolean) =>
  new Promise<File | null>((resolve) => {
    input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (withCamera) input.capture = 'user'; // Opens the camera on phones, and a file chooser elsewhere.
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });

const cutSquare = async (file: File): Promise<PickedImage> => {
  const picture = await createImageBitmap(file);
  const {width, height} = picture;
  const square = Math.min(width, height);
  const side = Math.min(square, MAX_SIDE);
  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, (width - square) / 2, (height - square) / 2, square, square, 0, 0, side, side);
  picture.close();
  const type = file.type === 'image/png' ? 'image/png' : 'image/jpeg';
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.9));
  if (!blob) throw new Error('The picture cannot be read');
  const name = file.name.replace(/\.\w+$/, '');
  return {uri: URL.createObjectURL(blob), fileName: `${name}.${type === 'image/png' ? 'png' : 'jpg'}`};
};

const pick = async (withCamera: boolean) => {
  const file = await chooseFile(withCamera);
  return file && cutSquare(file);
};

export const imagePicker: ImagePicker = {
  takePhoto: () => pick(true),
  chooseFromLibrary: () => pick(false),
};
