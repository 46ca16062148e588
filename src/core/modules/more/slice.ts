import {AppConfig} from '#/core/config/AppConfig';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {idsOf, withPage, withReread} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {sameId} from '#/core/utils/values';

import {Actions} from './actions';
import type {MoreState, NotificationMessage} from './types';

export const INITIAL_STATE: MoreState = {
  notificationsIds: [],
  notificationsById: {},
  notificationsLastPageLoaded: false,
  fetchNotificationsPageInProgress: false,
  fetchNotificationsSnapshotInProgress: false,
  newsData: '',
  startAppTab: null,
  enableNotifications: true,
};

const byId = (messages: NotificationMessage[]) =>
  Object.fromEntries(messages.map((message) => [String(message.id), message]));

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE)

    .addCase(Actions.fetchNotificationsRequest, (state) => ({...state, fetchNotificationsPageInProgress: true}))
    .addCase(Actions.fetchNotificationsSuccess, (state, {data, reset}) => {
      const {pageLimit: limit} = AppConfig.more.apiAllNotifications;
      const list = withPage(state.notificationsIds, idsOf(data), {reset, rowCount: data.length, limit});
      return {
        ...state,
        notificationsIds: list.ids,
        notificationsLastPageLoaded: list.isLastPage,
        notificationsById: {...(reset ? null : state.notificationsById), ...byId(data)},
        fetchNotificationsPageInProgress: false,
      };
    })
    .addCase(Actions.fetchNotificationsError, (state) => ({...state, fetchNotificationsPageInProgress: false}))

    .addCase(Actions.fetchNotificationsSnapshotStarted, (state) => ({
      ...state,
      fetchNotificationsSnapshotInProgress: true,
    }))
    .addCase(Actions.fetchNotificationsSnapshotSuccess, (state, {data, requestedCount}) => {
      const held = {ids: state.notificationsIds, isLastPage: state.notificationsLastPageLoaded};
      const list = withReread(held, idsOf(data), requestedCount);
      return {
        ...state,
        notificationsIds: list.ids,
        notificationsLastPageLoaded: list.isLastPage,
        notificationsById: {...state.notificationsById, ...byId(data)},
        fetchNotificationsSnapshotInProgress: false,
      };
    })
    .addCase(Actions.fetchNotificationsSnapshotError, (state) => ({
      ...state,
      fetchNotificationsSnapshotInProgress: false,
    }))

    .addCase(Actions.fetchNewsSuccess, (state, {newsHtml}) => ({...state, newsData: newsHtml}))
    .addCase(Actions.setStartTab, (state, {tab}) => ({...state, startAppTab: tab}))
    .addCase(Actions.toggleNotifications, (state, {value}) => ({...state, enableNotifications: value})),
);

export const Selectors = {
  state: ({more}: RootState) => more,
  /** What is saved: no request outlives the app, and after a restart there may be further pages. */
  rehydration: ({more}: RootState): MoreState => ({
    ...more,
    notificationsLastPageLoaded: false,
    fetchNotificationsPageInProgress: false,
    fetchNotificationsSnapshotInProgress: false,
  }),
  startAppTab: ({more}: RootState) => (typeof more.startAppTab === 'number' ? more.startAppTab : 0),
  notificationsIds: ({more}: RootState) => more.notificationsIds,
  /**
   * Logging out waits for the first try to read the user's own profile, and not for its success: on a phone that can't
   * reach the site it is still wanted.
   */
  canLogOut: ({auth, contacts}: RootState) =>
    !contacts.fetchUserDataInProgress || !sameId(contacts.inProgressForId, auth.userId),
};
