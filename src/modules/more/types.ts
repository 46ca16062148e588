import type {Id} from '#/core/utils/values';

/** A push message, as the site has stored it for the user. */
export type NotificationMessage = {
  id: Id;
  contact_id?: Id;
  /** One of the server's English sentences: "%display_name has edited case." */
  message?: string;
  message_title?: string;
  /** The kind of record that the message is about: `activity`, `participant`, `case` … */
  entity_table?: string;
  entity_id?: Id;
  /** In the site's time zone. */
  send_date?: string;
  /** The contact who caused the message. */
  invoke_contact_id?: Id;
};

export type MoreState = {
  /** The loaded messages, in the site's order. */
  notificationsIds: string[];
  notificationsById: Record<string, NotificationMessage>;
  notificationsLastPageLoaded: boolean;
  fetchNotificationsPageInProgress: boolean;
  fetchNotificationsSnapshotInProgress: boolean;
  notificationsFailed: boolean;
  /** The site's own news page, as HTML. */
  newsData: string;
  /** Index of the main tab that the app opens with; null for the first one. */
  startAppTab: number | null;
  /** The user's choice, last read from the key-value store, which keeps it through a logout. */
  enableNotifications: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    more: MoreState;
  }
}
