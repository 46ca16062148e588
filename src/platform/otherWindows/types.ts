/** The same app in other windows of the browser, which share its storage. On phones there is only one. */
export type OtherWindows = {
  /**
   * Stores whose data the storage holds. Called with an empty string before a user's data is deleted, so that other
   * windows don't store it again.
   */
  setOwner(owner: string): void;
  /** Whether another window has changed the owner. */
  isReplaced(): boolean;
  /** Reloads this window once another one has set a new owner and `untilFree` has ended. Call before reading data. */
  watch(untilFree: () => Promise<void>): void;
};
