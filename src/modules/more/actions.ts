import {createModuleActions} from '#/core/store/moduleActions';

import type {MoreState, NotificationMessage} from './types';

export {chooseNotifications, TOGGLE_NOTIFY} from '#/core/store/pushActions';

export const {Actions, ActionTypes} = createModuleActions('MORE', {
  /** The first page of the user's messages, or the next one. */
  fetchNotificationsRequest: (reset: boolean) => ({reset}),
  fetchNotificationsSuccess: (data: NotificationMessage[], reset: boolean) => ({data, reset}),
  fetchNotificationsError: () => ({}),
  /** Reads again what the list holds. */
  fetchNotificationsSnapshotRequest: () => ({}),
  fetchNotificationsSnapshotStarted: () => ({}),
  fetchNotificationsSnapshotSuccess: (data: NotificationMessage[], requestedCount: number) => ({data, requestedCount}),
  fetchNotificationsSnapshotError: () => ({}),
  fetchNewsRequest: () => ({}),
  fetchNewsSuccess: (newsHtml: string) => ({newsHtml}),
  setStartTab: (tab: number) => ({tab}),
  loadSuccess: (data: Partial<MoreState>) => ({data}),
  /** What the storage says of the notifications switch. The switch itself sends `chooseNotifications`. */
  toggleNotifications: (value: boolean) => ({value}),
});
