export type Biometrics = {
  isAvailable(): Promise<boolean>;
  /** Shows the phone's prompt. Resolves to false if the finger or face isn't recognised, or the user cancels. */
  authenticate(texts: {title: string; message: string; cancel: string}): Promise<boolean>;
};
