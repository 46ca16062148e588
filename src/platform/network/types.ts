export type Network = {
  /** Reports the connection type (`wifi`, `cellular`, `none` …) at once and on every change. Returns `unsubscribe`. */
  subscribe(listener: (connectionType: string) => void): () => void;
};
