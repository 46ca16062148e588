/** The same app in other windows of the browser. A phone has one. */
export type OtherWindows = {
  /** Lets those start anew that belong to another user or site: they would save again what they hold. */
  makeWay(owner: string): void;
  /** Starts this one anew when another tells of an owner who isn't its own. */
  watch(readOwner: () => string): void;
};
