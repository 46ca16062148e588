import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {createModuleSaga, guarded, on} from '#/core/store/moduleSaga';
import {createPagedList, type PageRequest} from '#/core/store/pagedList';
import {Actions as AuthActions} from '#/modules/auth/actions';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {SharedSagas as ContactsSagas} from '#/modules/contacts';

import {Actions, TOGGLE_NOTIFY} from './actions';
import {MoreApi} from './api';
import {notifications, Selectors} from './slice';

const STORAGE_KEY = 'more-data';

/** The entry with the user's choice, "on" or "off". It is kept on logout, so that it also applies to the next login. */
const CHOICE_KEY = 'enableNotifications';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const {restApi, keyValueStore} = dependencies;
  const api = new MoreApi(restApi);

  const notificationsList = createPagedList({
    name: 'NOTIFICATIONS',
    list: notifications,
    *fetchRows(range) {
      const userId = yield* select(AuthSelectors.userId);
      return yield* call(() => api.getNotifications(userId, range));
    },
    pageFetched: (rows, {reset}: PageRequest) => Actions.fetchNotificationsSuccess(rows, Boolean(reset)),
    pageFailed: Actions.fetchNotificationsError,
    refetching: {
      started: Actions.fetchNotificationsSnapshotStarted,
      fetched: Actions.fetchNotificationsSnapshotSuccess,
      failed: Actions.fetchNotificationsSnapshotError,
    },
  });

  /** Fetches the contacts who caused the messages, as rows are hidden until theirs is known. */
  function* fetchSenders() {
    const messages = Object.values((yield* select(Selectors.state)).notificationsById);
    yield* ContactsSagas.checkDownloadContacts({ids: messages.flatMap(({invoke_contact_id: id}) => id ?? [])});
  }

  const readChoice = () => keyValueStore.get(CHOICE_KEY);

  function* restoreChoice() {
    yield* put(Actions.toggleNotifications((yield* call(readChoice)) === 'on'));
  }

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchNotificationsRequest, function* (action) {
        yield* notificationsList.fetchPage(action);
        yield* fetchSenders();
      }),
      on(Actions.fetchNotificationsSnapshotRequest, function* () {
        if (!(yield* select(AuthSelectors.isLoggedIn))) return;
        yield* notificationsList.refetchRows();
        yield* fetchSenders();
      }),
      on(Actions.fetchNewsRequest, function* () {
        yield* guarded('DOWNLOAD NEWS ERROR', function* () {
          yield* put(Actions.fetchNewsSuccess(yield* call(() => api.getNews())));
        });
      }),
      on(Actions.setStartTab, function* () {
        yield* call(keyValueStore.save, STORAGE_KEY, yield* select(Selectors.rehydration));
      }),
      on(TOGGLE_NOTIFY, function* ({value}: {value: boolean}) {
        yield* call(keyValueStore.save, CHOICE_KEY, value ? 'on' : 'off');
        yield* restoreChoice();
      }),
      // The reset before a login has set the slice's switch to "on".
      on(AuthActions.loginSuccess, function* () {
        if (yield* call(readChoice)) yield* restoreChoice();
      }),
      on(GlobalActionTypes.ON_APP_FG, function* () {
        if (!(yield* select(AuthSelectors.isLoggedIn))) return;
        yield* put(Actions.fetchNotificationsSnapshotRequest());
        yield* restoreChoice();
      }),
    ],
  })(dependencies);
};
