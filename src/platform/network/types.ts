export type Network = {
  /** Tells the connection type (`wifi`, `cellular`, `none` …) at once and at every change. Gives the way to stop. */
  subscribe(listener: (connectionType: string) => void): () => void;
};
