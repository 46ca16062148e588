/** The phone's key-value storage for texts. Every call may fail (storage full, refused by the browser). */
export type Storage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  keys(): Promise<string[]>;
  /** Throws everything away, the file too: on a full phone there is no room to delete single entries. */
  destroy(): Promise<void>;
};
