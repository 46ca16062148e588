export type PickedImage = {
  uri: string;
  /** By default, the file's name in `uri`. */
  fileName?: string;
};

/** Pictures are cropped to a square, on phones by the user. */
export type ImagePicker = {
  /** Resolves to null if the user cancels; rejects with the message "permission" if access is refused. */
  takePhoto(): Promise<PickedImage | null>;
  chooseFromLibrary(): Promise<PickedImage | null>;
};
