/** The same app in other windows of the browser, which share its storage. A phone has one. */
export type OtherWindows = {
  /**
   * Says whose data is stored by now. An empty text comes first, before the former user's is deleted: the others must not
   * store it again.
   */
  tellOwner(owner: string): void;
  /** Another window has made room for somebody else. */
  isReplaced(): boolean;
  /** Lets this window start anew when that somebody is known, and `untilFree` has ended. Begins before anything is read. */
  watch(untilFree: () => Promise<void>): void;
};
