export type DialogButton = {text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void};

/** Why alerts have to wait: the app is in the background, or locked by the PIN. */
export type Pause = 'away' | 'locked' | null;

export type Dialogs = {
  /**
   * Shows the phone's own alert, after the open one has ended. `onDismiss` is called on a tap outside, which is only
   * possible if `cancelable` is set.
   */
  alert(
    title: string,
    message?: string,
    buttons?: DialogButton[],
    options?: {
      cancelable?: boolean;
      onDismiss?: () => void;
      /** Whether the lock screen itself asks this question. */
      isOfLock?: boolean;
    },
  ): void;
  /**
   * Hides all alerts until it is called with `null`: phones show them above everything else, so a stranger could answer
   * them. While `locked`, only the lock screen's own alerts are shown.
   */
  pause(reason: Pause): void;
  /**
   * Called before the app is locked. Cancels questions that were left open. Messages, which only have an OK button, and
   * alerts that haven't been shown yet wait until the app is unlocked.
   */
  clearForLock(): void;
  /** Closes all alerts, including waiting ones, as if Cancel had been pressed. */
  dismissAll(): void;
  /**
   * Handles a press of Back if an alert is open, by closing it if it is `cancelable`. Returns whether one was open, as
   * the page below must then stay. Phones do this themselves.
   */
  pressBack(): boolean;
};
