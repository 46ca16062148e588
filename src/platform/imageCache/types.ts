export type ImageCache = {
  /** Deletes the remote pictures that the phone keeps. Most of them show people. */
  clear(): Promise<void>;
};
