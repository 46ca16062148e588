export type ImageCache = {
  /** Deletes all remote pictures cached on the phone, most of which show people. */
  clear(): Promise<void>;
};
