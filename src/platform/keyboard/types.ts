export type Keyboard = {
  /** `will` events come before the keyboard moves (iOS only), `did` events after it. */
  subscribe(event: 'willShow' | 'didShow' | 'willHide' | 'didHide', listener: (height: number) => void): () => void;
  dismiss(): void;
};
