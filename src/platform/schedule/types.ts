export type Schedule = {
  /**
   * Lets taps and rendering be handled in the middle of long work. Doesn't wait for timers in the background, where
   * they are suspended, since work such as saving has to finish there.
   */
  pause(): Promise<void>;
};
