export type Schedule = {
  /**
   * Lets taps and drawing have their turn in the middle of long work. Never waits on a timer while the app is in the
   * background: there they stand still, and work begun there (saving) has to end.
   */
  pause(): Promise<void>;
};
