export type DialogButton = {text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void};

export type Dialogs = {
  /** The phone's own alert. `onDismiss` follows a tap outside, possible only when `cancelable`. */
  alert(
    title: string,
    message?: string,
    buttons?: DialogButton[],
    options?: {
      cancelable?: boolean;
      onDismiss?: () => void;
      /** A question of the lock itself. */
      isOfLock?: boolean;
    },
  ): void;
  /** While a lock covers the app, alerts wait: a phone draws them above everything, and a stranger could answer. */
  hold(isLocked: boolean): void;
  /** Before a lock: open questions are cancelled, and messages, which only have an OK, wait behind it. */
  clearForLock(): void;
  /**
   * Takes all alerts away, as if Cancel had been pressed. Where the phone leaves them on the screen, their buttons have
   * lost their effect.
   */
  dismissAll(): void;
  /**
   * Whether Back is for an open question: it closes one that may go unanswered, and never the page below. A phone sees to
   * that itself.
   */
  takesBack(): boolean;
};
