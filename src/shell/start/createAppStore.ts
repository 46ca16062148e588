import {AuthApi} from '#/core/api/AuthApi';
import {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import {GlobalErrors} from '#/core/services/GlobalErrors';
import {AppStore} from '#/core/store/AppStore';
import {KeyValueStore} from '#/core/store/KeyValueStore';
import {storeModules} from '#/modules';

/** Creates the store with every module's slice and worker, and the two API clients that the workers share. */
export const createAppStore = (): AppStore => {
  const dependencies = {
    restApi: new RestApi(AppConfig.quilleryApi, GlobalErrors.reportError),
    authApi: new AuthApi(AppConfig.quilleryAuth),
    keyValueStore: KeyValueStore,
  };
  const appStore = new AppStore({
    modules: storeModules.map(({key, reducer, Actions, createSaga}) => ({
      key,
      reducer,
      actions: Actions,
      createSaga: createSaga && (() => createSaga(dependencies)),
    })),
  });
  appStore.create();
  return appStore;
};
