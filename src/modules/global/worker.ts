import {call, put, select, spawn} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {createModuleSaga, createSave, on, untilReset} from '#/core/store/moduleSaga';
import {DateUtils} from '#/core/utils/DateUtils';
import {isRecord} from '#/core/utils/values';
import {Actions as AuthActions} from '#/modules/auth/actions';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions, ActionTypes} from './actions';
import {GlobalApi} from './api';
import {Selectors} from './slice';
import {createGates} from './workers/gates';
import {createOrderedTabs} from './workers/orderedTabs';
import {createPushTokens} from './workers/pushTokens';
import {createReferenceLists} from './workers/referenceLists';
import {createServerErrors, forgetLastError} from './workers/serverErrors';
import {applySiteOffset, createSiteInfo} from './workers/siteInfo';

const STORAGE_KEY = 'global-data';

const createOperations = (dependencies: WorkerDependencies) => {
  const {restApi, authApi} = dependencies;
  const api = new GlobalApi(restApi);
  const saveData = createSave(dependencies, STORAGE_KEY, Selectors.rehydration);

  return {
    saveData,
    ...createReferenceLists(api),
    ...createSiteInfo(api),
    ...createPushTokens(api, authApi, saveData),
    ...createOrderedTabs(api, saveData),
    ...createServerErrors(),
  };
};

type Operations = ReturnType<typeof createOperations>;

/** Sagas for the workers of other modules. Filled when the store is created. */
export const SharedSagas = {} as Omit<Operations, 'disableTokensStack' | 'onUpdatePushToken' | 'reportServerError'>;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const {authApi, keyValueStore} = dependencies;
  const {disableTokensStack, onUpdatePushToken, reportServerError, ...shared} = createOperations(dependencies);
  Object.assign(SharedSagas, shared);
  const {checkSystemInfo, checkAccessPermission} = createGates(shared);

  function* onAppFg() {
    if (!(yield* select(AuthSelectors.isLoggedIn))) {
      // A login or the choice of a site may be running, while the user looks up a password: its data is newer.
      if ((yield* select(AuthSelectors.state)).inProgress) return;
      const data = yield* call(keyValueStore.get, STORAGE_KEY);
      if (isRecord(data)) yield* put(Actions.loadSuccess(data));
      // After a logout without a connection, the phone is still registered.
      yield* spawn(disableTokensStack);
      return;
    }
    authApi.setServer(yield* select(AuthSelectors.domain));
    yield* spawn(disableTokensStack);
    const {pushToken, pushTokenSent, enabledBackendComponents} = yield* select(Selectors.state);
    if (pushToken && !pushTokenSent) yield* shared.sendPushToken(pushToken, true);
    // Spawned, so that switching apps quickly doesn't cancel the checks.
    yield* spawn(untilReset, checkSystemInfo);
    yield* spawn(untilReset, checkAccessPermission);
    yield* spawn(untilReset, () => shared.fetchAddressTypesRequest([], true));
    // Otherwise only fetched at the login: if they got lost, the tabs that need one would stay hidden.
    if (!enabledBackendComponents.length) yield* spawn(untilReset, () => shared.fetchBackendEnabledComponents());
  }

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    *onRestored(_, data) {
      if (data) yield* applySiteOffset();
    },
    survivesReset: [GlobalActionTypes.ON_SERVER_API_ERROR, ActionTypes.SET_PUSH_TOKEN_DISABLE],
    watch: () => [
      on(GlobalActionTypes.FETCH_ORDERED_TABS, shared.fetchOrderedTabs),
      on(GlobalActionTypes.ON_APP_FG, onAppFg),
      on(GlobalActionTypes.ON_SERVER_API_ERROR, reportServerError),
      on(GlobalActionTypes.RESET, function* () {
        DateUtils.setServerOffset(undefined);
        forgetLastError();
      }),
      on(Actions.onUpdatePushToken, onUpdatePushToken),
      on(Actions.fetchAddressTypes, shared.fetchAddressTypes),
      on(Actions.fetchWebsiteTypes, shared.fetchWebsiteTypes),
      on(Actions.fetchPhoneTypes, shared.fetchPhoneTypes),
      on(Actions.fetchCountriesRequest, shared.fetchCountriesRequest),
      on(Actions.fetchStateProvinceRequest, shared.fetchStateProvinceRequest),
      on(Actions.setPushTokenDisable, disableTokensStack),
      // After a logout without a connection. Otherwise the next user would get the former one's messages, too.
      on(AuthActions.loginRequest, disableTokensStack),
    ],
  })(dependencies);
};
