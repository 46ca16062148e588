export type BackKey = {
  /** Calls the handler on each press of Android's Back key. If it returns false, the press leaves the app. */
  subscribe(handler: () => boolean): () => void;
};
