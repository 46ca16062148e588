import {createModuleActions} from '#/core/store/moduleActions';

import type {MoreState, NotificationMessage} from './types';

export {chooseNotifications, TOGGLE_NOTIFY} from '#/core/store/pushActions';

export const {Actions, ActionTypes} = createModuleActions('MORE', {
  /** Fetches the first (`reset`) or next page of the user's messages. */
  fetchNotificationsRequest: (reset: boolean) => ({reset}),
  fetchNotificationsSuccess: (data: NotificationMessage[], reset: boolean) => ({data, reset}),
  fetchNotificationsError: () => ({}),
  /** Re-fetches the loaded messages. */
  fetchNotificationsSnapshotRequest: () => ({}),
  fetchNotificationsSnapshotStarted: () => ({}),
  fetchNotificationsSnapshotSuccess: (data: NotificationMessage[], requestedCount: number) => ({data, requestedCount}),
  fetchNotificationsSnapshotError: () => ({}),
  fetchNewsRequest: () => ({}),
  fetchNewsSuccess: (newsHtml: string) => ({newsHtml}),
  setStartTab: (tab: number) => ({tab}),
  loadSuccess: (data: Partial<MoreState>) => ({data}),
  /** Applies the stored state of the notifications switch. The switch itself dispatches `chooseNotifications`. */
  toggleNotifications: (value: boolean) => ({value}),
});
