/** The phone's key-value storage for strings. Every call may reject (storage full, refused by the browser). */
export type Storage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  keys(): Promise<string[]>;
  /** Deletes everything including the file, as a full phone has no room for deleting single entries. */
  destroy(): Promise<void>;
};
