import {call, put, select, spawn} from '#/core/store/effects';

import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {createModuleSaga, on, savingSteps, untilReset} from '#/core/store/moduleSaga';
import {DateUtils} from '#/core/utils/DateUtils';
import {isRecord} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {Actions, ActionTypes} from './actions';
import {GlobalApi} from './api';
import {Selectors} from './slice';
import {createGates} from './workers/gates';
import {createOrderedTabs} from './workers/orderedTabs';
import {createPushTokens} from './workers/pushTokens';
import {createReferenceLists} from './workers/referenceLists';
import {createServerErrors, forgetLastError} from './workers/serverErrors';
import {createSiteInfo, tellSiteOffset} from './workers/siteInfo';

const STORAGE_KEY = 'global-data';

const createOperations = (dependencies: WorkerDependencies) => {
  const {restApi, authApi} = dependencies;
  const api = new GlobalApi(restApi);
  const saveData = savingSteps(dependencies, STORAGE_KEY, Selectors.rehydration);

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

/** What the workers of other modules may run. Filled when the store is made. */
export const SharedSagas = {} as Omit<Operations, 'disableTokensStack' | 'onUpdatePushToken' | 'reportServerError'>;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const {authApi, keyValueStore} = dependencies;
  const {disableTokensStack, onUpdatePushToken, reportServerError, ...shared} = createOperations(dependencies);
  Object.assign(SharedSagas, shared);
  const {checkSystemInfo, checkAccessPermission} = createGates(shared);

  function* onAppFg() {
    if (!(yield* select(AuthSelectors.isLoggedIn))) {
      // A login or the choice of a site goes on while the user looks up a password elsewhere: what it read is newer.
      if ((yield* select(AuthSelectors.state)).inProgress) return;
      const data = yield* call(keyValueStore.get, STORAGE_KEY);
      if (isRecord(data)) yield* put(Actions.loadSuccess(data));
      // A logout without a network left the phone registered.
      yield* spawn(disableTokensStack);
      return;
    }
    authApi.setServer(yield* select(AuthSelectors.domain));
    yield* spawn(disableTokensStack);
    const {pushToken, pushTokenSent, enabledBackendComponents} = yield* select(Selectors.state);
    if (pushToken && !pushTokenSent) yield* shared.sendPushToken(pushToken, true);
    // On their own, so that a quick change of apps doesn't end the checks.
    yield* spawn(untilReset, checkSystemInfo);
    yield* spawn(untilReset, checkAccessPermission);
    yield* spawn(untilReset, () => shared.fetchAddressTypesRequest([], true));
    // Otherwise read at the login alone: lost with a damaged copy, they would hide the tabs that need one for good.
    if (!enabledBackendComponents.length) yield* spawn(untilReset, () => shared.fetchBackendEnabledComponents());
  }

  return createModuleSaga({
    storageKey: STORAGE_KEY,
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    *onRestored(_, data) {
      if (data) yield* tellSiteOffset();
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
    ],
  })(dependencies);
};
