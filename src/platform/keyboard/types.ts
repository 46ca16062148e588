export type Keyboard = {
  /**
   * `will` events come before the keyboard moves (iOS only), `did` events after it. The listener hears where in the window
   * the keyboard begins.
   */
  subscribe(event: 'willShow' | 'didShow' | 'willHide' | 'didHide', listener: (top: number) => void): () => void;
  dismiss(): void;
  /** Whether a text field has it. */
  isInUse(): boolean;
  /** Tells where in the window the field that is typed in ends, if there is one. */
  measureField(tell: (bottom: number) => void): void;
  /** Keys pressed on a real keyboard, by their name ("5", "Backspace"). Phones report none outside a text field. */
  subscribeToKeys(listener: (key: string) => void): () => void;
};
