import {AppConfig} from '#/core/config/AppConfig';
import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {isProfile} from '#/modules/contacts/slice';

import {Actions} from './actions';
import type {MoreState} from './types';

export const INITIAL_STATE: MoreState = {
  notificationsIds: [],
  notificationsById: {},
  notificationsLastPageLoaded: false,
  fetchNotificationsPageInProgress: false,
  fetchNotificationsSnapshotInProgress: false,
  notificationsFailed: false,
  newsData: '',
  startAppTab: null,
  enableNotifications: true,
};

export const notifications = listIn(
  'more',
  INITIAL_STATE,
  {
    ids: 'notificationsIds',
    records: 'notificationsById',
    isLastPage: 'notificationsLastPageLoaded',
    isFetching: 'fetchNotificationsPageInProgress',
    isRefetching: 'fetchNotificationsSnapshotInProgress',
    hasFailed: 'notificationsFailed',
  },
  {limit: () => AppConfig.more.apiAllNotifications.pageLimit},
);

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    .addCase(Actions.fetchNotificationsRequest, (state) => notifications.started(state))
    .addCase(Actions.fetchNotificationsSuccess, (state, {data, reset}) => notifications.pageFetched(state, data, reset))
    .addCase(Actions.fetchNotificationsError, (state) => notifications.failed(state))
    .addCase(Actions.fetchNotificationsSnapshotStarted, (state) => notifications.refetchStarted(state))
    .addCase(Actions.fetchNotificationsSnapshotSuccess, (state, {data, requestedCount}) =>
      notifications.refetched(state, data, requestedCount),
    )
    .addCase(Actions.fetchNotificationsSnapshotError, (state) => notifications.refetchFailed(state))

    .addCase(Actions.fetchNewsSuccess, (state, {newsHtml}) => ({...state, newsData: newsHtml}))
    .addCase(Actions.setStartTab, (state, {tab}) => ({...state, startAppTab: tab}))
    .addCase(Actions.toggleNotifications, (state, {value}) => ({...state, enableNotifications: value})),
);

export const Selectors = {
  state: ({more}: RootState) => more,
  rehydration: ({more}: RootState) => notifications.forStorage(more),
  startAppTab: ({more}: RootState) => (typeof more.startAppTab === 'number' ? more.startAppTab : 0),
  /**
   * False while the user's own profile is being fetched for the first time. After a failure it is true, so that the
   * user can log out even if the site can't be reached.
   */
  canLogOut: ({auth: {userId}, contacts, global}: RootState) =>
    isProfile(contacts.dataById[userId]) ||
    global.requestStatus[ContactsActions.fetchUserData(userId).requestKey] !== 'inprogress',
};
