import type {Action} from 'redux';
import {all, call, delay, join, put, race, select, spawn} from 'typed-redux-saga/macro';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {createModuleSaga, guarded, on, savingSteps, untilReset} from '#/core/store/moduleSaga';
import {analytics} from '#/platform/analytics';
import {cookies} from '#/platform/cookies';
import {crashLog} from '#/platform/crashLog';
import {imageCache} from '#/platform/imageCache';

import {Actions, ActionTypes} from './actions';
import {reducer, Selectors} from './slice';
import type {StoredAuthData} from './types';
import {createAccount} from './workers/account';
import {createLogin, setCookies} from './workers/login';
import {createPublicAccess} from './workers/publicAccess';
import {forgetKeys, pointAt, readPublicSettings, setKeys} from './workers/site';
import {AUTH_KEY, REST_ADDRESS_KEY} from './workers/storage';

/** How long a launch waits for a site's public settings; with a bad connection they follow later. */
const LONGEST_WAIT_MS = 1000;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const {restApi, authApi, keyValueStore} = dependencies;

  const saveAuthData = savingSteps(dependencies, AUTH_KEY, Selectors.rehydration);

  function* saveThenPut(action: Action) {
    const auth = reducer(yield* select(Selectors.state), action);
    yield* call(keyValueStore.save, AUTH_KEY, Selectors.rehydration({auth}));
    yield* put(action);
  }

  function* refreshPublicAccess(domain: string) {
    yield* guarded('PUBLIC ACCESS ERROR', function* () {
      const settings = yield* call(readPublicSettings, authApi, domain);
      if (settings) yield* put(Actions.publicAccessSuccess(settings));
    });
  }

  /** Both clients speak to the stored site, as the stored user, before anything else asks them to. */
  function* resume(stored: StoredAuthData) {
    const restAddress = yield* call(keyValueStore.get, REST_ADDRESS_KEY);
    pointAt(restApi, stored.domain, stored.cms, restAddress);
    setKeys(restApi, stored);
    setCookies(stored.domain, stored.cookies);
    if (!stored.domain || (yield* select(Selectors.isLoggedIn))) return;
    const refreshing = yield* spawn(untilReset, () => refreshPublicAccess(stored.domain));
    yield* race({refreshed: join(refreshing), late: delay(LONGEST_WAIT_MS)});
  }

  const {loginRequest} = createLogin(dependencies, saveThenPut);
  const {publicAccessRequest, logout, onWrongApiKey} = createPublicAccess(dependencies, saveThenPut);
  const account = createAccount(authApi, saveAuthData);

  return createModuleSaga({
    storageKey: AUTH_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    savesOnBackground: false,
    *onRestored(_, stored) {
      if (stored) yield* resume(stored as StoredAuthData);
    },
    *onReset() {
      // Deleted with the login, though it isn't about the user: the next launch would show the tips again.
      if (!(yield* select(Selectors.state)).showTips) yield* saveAuthData();
      forgetKeys(restApi);
      crashLog.setUserId('');
      crashLog.setAttribute('domain', '');
      analytics.setUserId('');
      analytics.setUserProperty('domain', '');
      yield* all([
        call(keyValueStore.delete, REST_ADDRESS_KEY),
        call(() => cookies.clearAll()),
        call(() => imageCache.clear()),
      ]);
    },
    // These begin with a reset themselves. Each ends at the next one.
    survivesReset: [ActionTypes.LOGIN_REQUEST, ActionTypes.PUBLIC_ACCESS_REQUEST, ActionTypes.LOGOUT],
    watch: () => [
      on(Actions.loginRequest, loginRequest),
      on(Actions.publicAccessRequest, publicAccessRequest),
      on(Actions.logout, logout),
      on(Actions.registrationRequest, account.registrationRequest),
      on(Actions.isSiteAlive, account.isSiteAlive),
      on(Actions.phoneVerificationRequest, account.phoneVerificationRequest),
      on(Actions.setHideTips, account.setHideTips),
      on(GlobalActionTypes.ON_WRONG_API_KEY, onWrongApiKey),
    ],
  })(dependencies);
};
