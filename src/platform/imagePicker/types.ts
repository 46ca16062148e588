export type PickedImage = {uri: string; fileName: string; type: string; width: number; height: number};

/** Pictures come cut to a square, by the user on a phone. */
export type ImagePicker = {
  /** null when the user went back; fails with the message "permission" when access is refused. */
  takePhoto(): Promise<PickedImage | null>;
  chooseFromLibrary(): Promise<PickedImage | null>;
};
