/** Speaks through the phone's screen reader. Does nothing if it is off. */
export type Speech = {
  /** Waits until the current announcement has ended. */
  say(text: string): void;
};
