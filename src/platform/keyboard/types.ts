export type Keyboard = {
  /**
   * `will` events come before the keyboard moves (iOS only), `did` events after it. The listener is called with the
   * position of the keyboard's upper edge in the window.
   */
  subscribe(event: 'willShow' | 'didShow' | 'willHide' | 'didHide', callback: (top: number) => void): () => void;
  dismiss(): void;
  /** Whether a text field is focused. */
  isInUse(): boolean;
  /** Calls back with the position of the focused field's lower edge in the window, if there is such a field. */
  measureField(callback: (bottom: number) => void): void;
  /** Reports hardware keys by their name ("5", "Backspace"). Phones report none outside a text field. */
  subscribeToKeys(callback: (key: string) => void): () => void;
};
