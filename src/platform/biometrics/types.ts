export type Biometrics = {
  isAvailable(): Promise<boolean>;
  /** Shows the phone's prompt. False when the finger or face is a stranger's, or the user went back. */
  authenticate(texts: {title: string; message: string; cancel: string}): Promise<boolean>;
};
