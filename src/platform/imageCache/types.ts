export type ImageCache = {
  /** Deletes all remote or picked pictures cached on the phone, most of which show people. */
  clear(): Promise<void>;
};
