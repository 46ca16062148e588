import type {UnknownAction} from 'redux';

import {AuthApi} from '#/core/api/AuthApi';
import {RestApi} from '#/core/api/RestApi';
import {baseConfig} from '#/core/config/baseConfig';
import {AppStore} from '#/core/store/AppStore';
import type {FeatureModule, WorkerDependencies} from '#/core/store/FeatureModule';
import type {RootState} from '#/core/store/RootState';

type TestStoreOptions = {
  modules: FeatureModule[];
  /** The entries of the storage when the app starts. */
  stored?: Record<string, unknown>;
  /** Address of the test server, as returned by `startTestServer`. */
  site?: string;
};

const MAX_WAIT_MS = 3000;
const SETTLE_MS = 50;

/** Starts the real store with the modules' reducers and workers, the real clients and a map as storage. */
export const startTestStore = async ({modules, stored = {}, site = ''}: TestStoreOptions) => {
  const entries = new Map<string, any>(Object.entries(stored));
  const keyValueStore = {
    get: async (key: string) => entries.get(key) ?? null,
    save: async (key: string, value: unknown) => void entries.set(key, value),
    update: async (key: string, value: any) => void entries.set(key, {...entries.get(key), ...value}),
    delete: async (key: string) => void entries.delete(key),
  };
  const reported: unknown[] = [];
  const restApi = new RestApi({server: site, path: '/rest', publicPath: '/public'}, (...report) =>
    reported.push(report),
  );
  const authApi = new AuthApi(baseConfig.quilleryAuth);
  const dependencies = {restApi, authApi, keyValueStore} as unknown as WorkerDependencies;

  const actions: UnknownAction[] = [];
  const recorder: FeatureModule = {
    key: 'recorder',
    reducer: (state = null, action) => {
      actions.push(action);
      return state;
    },
  };
  const appStore = new AppStore({
    modules: [recorder, ...modules].map(({key, reducer, createSaga}) => ({
      key,
      reducer,
      createSaga: createSaga && (() => createSaga(dependencies)),
    })),
  });
  const store = appStore.create();
  await appStore.load();

  return {
    store,
    restApi,
    authApi,
    entries,
    /** Every action that reached the reducers, oldest first. */
    actions,
    /** What the REST client reported as unexpected. */
    reported,
    getState: () => store.getState(),
    /** The status of the request with this key. */
    statusOf: (key: string) => store.getState().global.requestStatus[key],
    dispatch: (action: {type: string}) => void store.dispatch(action),
    until: async (condition: (state: RootState) => unknown) => {
      const end = Date.now() + MAX_WAIT_MS;
      while (!condition(store.getState())) {
        if (Date.now() > end) throw new Error(`Timed out while waiting for ${condition}`);
        await new Promise((resolve) => setTimeout(resolve, 5));
      }
    },
    /** Waits a moment, to show that something doesn't happen. To wait for something that does, use `until`. */
    settle: () => new Promise((resolve) => setTimeout(resolve, SETTLE_MS)),
  };
};
