import type {Reducer} from 'redux';
import type {Channel, SagaIterator} from 'redux-saga';

import type {AuthApi} from '#/core/api/AuthApi';
import type {RestApi} from '#/core/api/RestApi';
import type {ComponentTable, ScreenTable} from '#/core/navigation/types';

import type {KeyValueStore} from './KeyValueStore';

export type WorkerDependencies = {
  authApi: AuthApi;
  restApi: RestApi;
  keyValueStore: typeof KeyValueStore;
};

/** The argument of a module's root worker, which puts `true` into the channel once its saved slice is restored. */
type RootWorkerArgument = {loadingChannel: Channel<true>};

export type RootWorker = (argument: RootWorkerArgument) => SagaIterator | Generator<any, void, any>;

/** A feature module: the default export of its `index.ts`. */
export type FeatureModule = {
  /** Slice key, namespace of its screen ids and key of its configuration section. */
  key: string;
  /** Absent for a module without a slice. */
  reducer?: Reducer<any, any>;
  /** Its action creators, with their types as `ActionTypes`. */
  Actions?: object;
  createSaga?: (dependencies: WorkerDependencies) => RootWorker;
  screens?: ScreenTable;
  /** Registered like screens, but without the checks of permission and version. */
  components?: ComponentTable;
  /** The module's section of the configuration, before overrides. Screens and workers read `AppConfig` instead. */
  config?: object;
};
