import type {Action} from 'redux';

import {Notifications} from '#/core/services/Notifications';
import {all, call, delay, fork, join, put, race, select, spawn} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {analytics} from '#/platform/analytics';
import {crashLog} from '#/platform/crashLog';
import {imageCache} from '#/platform/imageCache';
import {otherWindows} from '#/platform/otherWindows';

import {Actions, ActionTypes} from './actions';
import {reducer, Selectors} from './slice';
import type {AuthState, StoredAuthData} from './types';
import {createChecks} from './workers/checks';
import {createLogin} from './workers/login';
import {createPublicAccess} from './workers/publicAccess';
import {createRegistration} from './workers/registration';
import {forgetKeys, setKeys, setSiteAddress} from './workers/site';
import {clearCookies, setCookies} from './workers/siteCookies';
import {AUTH_KEY, REST_ADDRESS_KEY} from './workers/storage';

/** How long the start waits for a site's public settings. On a bad connection they come later. */
const MAX_WAIT_MS = 1000;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const {restApi, authApi, keyValueStore} = dependencies;

  const save = async (auth: AuthState) => {
    await keyValueStore.save(AUTH_KEY, Selectors.rehydration({auth}));
    otherWindows.setOwner(Selectors.owner({auth}));
  };

  function* saveAuthData() {
    yield* fork(save, yield* select(Selectors.state));
  }

  function* saveThenPut(action: Action) {
    yield* call(save, reducer(yield* select(Selectors.state), action));
    yield* put(action);
  }

  const publicAccess = createPublicAccess(dependencies, {saveThenPut, saveAuthData});
  const {ensurePublicSettings, retryPublicSettings, publicAccessRequest, logout, onWrongApiKey} = publicAccess;
  const {loginRequest} = createLogin(dependencies, {saveThenPut, ensurePublicSettings});
  const {isSiteAlive, phoneVerificationRequest} = createChecks(authApi);

  /** Saved each time: a start without a site clears the storage, and the tips have to stay hidden. */
  function* setHideTips() {
    yield* put(Actions.hideTips());
    // During a logout, the login form opens before the reset. Saving now would store the former user's login again.
    if (!(yield* select(Selectors.isLoggedIn))) yield* saveAuthData();
  }

  /** Sets the clients up for the stored site and user, before anything else sends a request. */
  function* resume(stored: StoredAuthData) {
    const restAddress = yield* call(keyValueStore.get, REST_ADDRESS_KEY);
    setSiteAddress(restApi, stored.domain, stored.cms, restAddress);
    if (restAddress) yield* put(Actions.loadSuccess({restAddress}));
    setKeys(restApi, stored);
    setCookies(stored.domain, stored.cookies);
    if (!stored.domain || (yield* select(Selectors.isLoggedIn))) return;
    // Fetches all of them, as none are stored after a logout without a connection.
    const refreshing = yield* spawn(ensurePublicSettings, stored.domain);
    yield* race({refreshed: join(refreshing), late: delay(MAX_WAIT_MS)});
  }

  return createModuleSaga({
    storageKey: AUTH_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    savesOnBackground: false,
    *onRestored(_, stored) {
      if (stored) yield* resume(stored as StoredAuthData);
    },
    *onReset() {
      otherWindows.setOwner('');
      // It isn't about the user, but was deleted with the login: the next start would show the tips again.
      if (!(yield* select(Selectors.state)).showTips) yield* saveAuthData();
      forgetKeys(restApi);
      crashLog.setUserId('');
      crashLog.setAttribute('domain', '');
      analytics.setUserId('');
      analytics.setUserProperty('domain', '');
      yield* all([
        call(keyValueStore.delete, REST_ADDRESS_KEY),
        call(clearCookies),
        call(() => imageCache.clear()),
        call(Notifications.clear),
      ]);
    },
    // These dispatch a reset themselves, and are cancelled by any later one.
    survivesReset: [ActionTypes.LOGIN_REQUEST, ActionTypes.PUBLIC_ACCESS_REQUEST, ActionTypes.LOGOUT],
    watch: () => [
      on(Actions.loginRequest, loginRequest),
      on(Actions.publicAccessRequest, publicAccessRequest),
      on(Actions.logout, logout),
      on(Actions.registrationRequest, createRegistration(authApi)),
      on(Actions.isSiteAlive, isSiteAlive),
      on(Actions.phoneVerificationRequest, phoneVerificationRequest),
      on(Actions.setHideTips, setHideTips),
      on(GlobalActionTypes.ON_WRONG_API_KEY, onWrongApiKey),
      on(GlobalActionTypes.ON_CONNECTION_TYPE, retryPublicSettings),
      on(GlobalActionTypes.ON_APP_RETURNED, retryPublicSettings),
    ],
  })(dependencies);
};
