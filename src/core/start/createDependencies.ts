import {AuthApi} from '#/core/api/AuthApi';
import {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import {GlobalErrors} from '#/core/services/GlobalErrors';
import type {WorkerDependencies} from '#/core/store/FeatureModule';
import {KeyValueStore} from '#/core/store/KeyValueStore';

/** What all modules' workers share: the two clients of the site and the storage. */
export const createDependencies = (): WorkerDependencies => ({
  restApi: new RestApi(AppConfig.quilleryApi, GlobalErrors.reportError),
  authApi: new AuthApi(AppConfig.quilleryAuth),
  keyValueStore: KeyValueStore,
});
