export type PushMessage = {id: string; title: string; body: string; data?: Record<string, string>};

export type Push = {
  /** False if the build has no push service: then nothing else here may be called. */
  readonly isAvailable: boolean;
  hasPermission(): Promise<boolean>;
  /** Rejects with the message "Failed to grant permission" if the user refuses. */
  requestPermission(): Promise<void>;
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  createChannel(channel: {id: string; description: string}): Promise<void>;
  /** Shows a notification now; a tap removes it. */
  show(message: PushMessage, channelId: string): Promise<void>;
  /** Removes all notifications that the phone still shows, and the badge on the app's icon. */
  clear(): Promise<void>;
  /** Subscribes to messages that arrive while the app is in the foreground. */
  onReceived(listener: (message: PushMessage) => void): () => void;
  /** Subscribes to taps on notifications while the app is running. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** Returns the notification whose tap started the app. Phones may return it again at the next start. */
  getInitial(): Promise<PushMessage | null>;
};
