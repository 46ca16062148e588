import {applyMiddleware, combineReducers, legacy_createStore, type Action, type Reducer, type Store} from 'redux';
import createSagaMiddleware, {buffers, channel, type Channel, type SagaMiddleware} from 'redux-saga';

import {call, put, spawn, take, takeEvery} from './effects';
import type {RootWorker} from './FeatureModule';
import {GlobalActionTypes} from './globalActions';
import {clearPerUser} from './perUser';
import type {RootState} from './RootState';

/** The parts of a module that the store needs. `createSaga` is already bound to its dependencies. */
type StoreModuleEntry = {
  key: string;
  reducer?: Reducer;
  actions?: object;
  createSaga?: () => RootWorker;
};

export type ReduxStore = Store<RootState, Action>;

const combineModuleReducers = (modules: StoreModuleEntry[]) =>
  combineReducers(Object.fromEntries(modules.flatMap(({key, reducer}) => (reducer ? [[key, reducer]] : []))));

/** Reports the module as loaded even if its worker fails early, since the app's start waits for every module. */
function* startWorker(createSaga: () => RootWorker, loadingChannel: Channel<true>) {
  try {
    yield* call(createSaga() as any, {loadingChannel});
  } finally {
    yield* put(loadingChannel, true as const);
  }
}

/** Starts each module's worker as a detached task, and ends when all of them have restored their slices. */
function* rootWorker(modules: StoreModuleEntry[]) {
  yield* spawn(function* () {
    yield* takeEvery(GlobalActionTypes.RESET, clearPerUser);
  });
  const channels: Channel<true>[] = [];
  for (const {createSaga} of modules) {
    if (!createSaga) continue;
    const loadingChannel = channel<true>(buffers.dropping(1));
    channels.push(loadingChannel);
    yield* spawn(startWorker, createSaga, loadingChannel);
  }
  for (const loadingChannel of channels) yield* take(loadingChannel);
  const line = '='.repeat(36);
  console.log(`${line}\nSTORE LOADED\n${line}`);
}

/** The app's Redux store, made of the feature modules' slices. */
export class AppStore {
  static GlobalActionTypes = GlobalActionTypes;

  modules: StoreModuleEntry[];
  reduxStore!: ReduxStore;
  private runner!: SagaMiddleware;

  constructor({modules}: {modules: StoreModuleEntry[]}) {
    this.modules = modules;
  }

  create(): ReduxStore {
    this.runner = createSagaMiddleware({
      onError: (error, {sagaStack}) => console.error('WORKER ERROR:', error.message, sagaStack),
    });
    const reducer = combineModuleReducers(this.modules) as unknown as Reducer<RootState, Action>;
    this.reduxStore = legacy_createStore(reducer, applyMiddleware(this.runner));
    return this.reduxStore;
  }

  /** Resolves when every module has restored its saved slice. */
  async load(): Promise<ReduxStore> {
    await this.runner.run(rootWorker, this.modules).toPromise();
    return this.reduxStore;
  }
}
