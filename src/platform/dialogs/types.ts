export type DialogButton = {text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void};

/** Why alerts have to wait: the app is `away`, or `locked` by the PIN. */
export type Pause = 'away' | 'locked' | null;

export type Dialogs = {
  /**
   * The phone's own alert. It comes when the one that is open has ended. `onDismiss` follows a tap outside, possible only
   * when `cancelable`.
   */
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
  /**
   * Until it is called with `null`, alerts wait, the open one too: a phone draws them above everything, and a stranger
   * could answer. Only the lock's own are shown while it is there.
   */
  pause(reason: Pause): void;
  /**
   * Before a lock: questions that were left open are cancelled. Messages, which only have an OK, wait behind it, and so does
   * what nobody has seen yet.
   */
  clearForLock(): void;
  /** Takes all alerts away, as if Cancel had been pressed. */
  dismissAll(): void;
  /**
   * Whether Back is for an open question: it closes one that may go unanswered, and never the page below. A phone sees to
   * that itself.
   */
  takesBack(): boolean;
};
