export type BackKey = {
  /** Calls the handler at each press of Android's Back key. When it gives false, the app is left. */
  subscribe(handler: () => boolean): () => void;
};
