import type {Id} from '#/core/utils/values';

/** A push message that the site has kept for the user. */
export type NotificationMessage = {
  id: Id;
  contact_id?: Id;
  /** One of the server's English sentences: "%display_name has edited case." */
  message?: string;
  message_title?: string;
  /** Kind of the record that it is about: `activity`, `participant`, `case` … */
  entity_table?: string;
  entity_id?: Id;
  /** In the site's own time. */
  send_date?: string;
  /** Who caused it. */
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
  /** Index of the main tab that stands first after a launch; null for the first one. */
  startAppTab: number | null;
  /** The user's choice as it was last read from the storage, where it outlives a logout. */
  enableNotifications: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    more: MoreState;
  }
}
