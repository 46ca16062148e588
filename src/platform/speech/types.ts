/** The voice of the phone's screen reader. Where none is on, nothing is said. */
export type Speech = {
  /** After what it is saying now. */
  say(text: string): void;
};
