export type PushMessage = {id: string; title: string; body: string; data?: Record<string, string>};

export type Push = {
  /** False when the build has no push service: then nothing else here may be called. */
  readonly isAvailable: boolean;
  hasPermission(): Promise<boolean>;
  /** Fails with the message "Failed to grant permission" when the user refuses. */
  requestPermission(): Promise<void>;
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  createChannel(channel: {id: string; description: string}): Promise<void>;
  /** Shows a notification now; a tap removes it. */
  show(message: PushMessage, channelId: string): Promise<void>;
  /** Takes away all notifications that the phone still shows, and the number on the app's icon. */
  clear(): Promise<void>;
  /** A message that came while the app was in front. */
  onReceived(listener: (message: PushMessage) => void): () => void;
  /** The user tapped a notification while the app ran. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** The notification whose tap started the app. A phone may name it again at the next start. */
  getInitial(): Promise<PushMessage | null>;
};
