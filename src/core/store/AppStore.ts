import {applyMiddleware, combineReducers, legacy_createStore, type Action, type Reducer, type Store} from 'redux';
import createSagaMiddleware, {buffers, channel, type Channel, type SagaMiddleware} from 'redux-saga';
import {call, put, spawn, take} from 'typed-redux-saga';

import type {FeatureModule, RootWorker, WorkerDependencies} from './FeatureModule';
import type {RootState} from './RootState';

export type ReduxStore = Store<RootState, Action>;

/** What the store needs of a module. */
type StoreModule = Pick<FeatureModule, 'key' | 'reducer' | 'createSaga'>;

const combineModuleReducers = (modules: StoreModule[]) =>
  combineReducers(Object.fromEntries(modules.flatMap(({key, reducer}) => (reducer ? [[key, reducer]] : []))));

/** A module whose worker fails before it reports would keep the app closed for good, so its end counts as a report. */
function* startWorker(createWorker: () => RootWorker, loadingChannel: Channel<true>) {
  try {
    yield* call(createWorker() as any, {loadingChannel});
  } finally {
    yield* put(loadingChannel, true as const);
  }
}

/** Starts every module's worker on its own and ends when each has restored its slice. */
function* rootWorker(modules: StoreModule[], dependencies: WorkerDependencies) {
  const channels: Channel<true>[] = [];
  for (const {createSaga} of modules) {
    if (!createSaga) continue;
    const loadingChannel = channel<true>(buffers.dropping(1));
    channels.push(loadingChannel);
    yield* spawn(startWorker, () => createSaga(dependencies), loadingChannel);
  }
  for (const loadingChannel of channels) yield* take(loadingChannel);
  const line = '='.repeat(36);
  console.log(`${line}\nSTORE LOADED\n${line}`);
}

/** The one state container of the app, made of the feature modules' slices. */
export class AppStore {
  readonly reduxStore: ReduxStore;
  private modules: StoreModule[];
  private runner: SagaMiddleware;

  constructor(modules: StoreModule[]) {
    this.modules = modules;
    this.runner = createSagaMiddleware({
      onError: (error, {sagaStack}) => console.error('WORKER ERROR:', error.message, sagaStack),
    });
    const reducer = combineModuleReducers(modules) as unknown as Reducer<RootState, Action>;
    this.reduxStore = legacy_createStore(reducer, applyMiddleware(this.runner));
  }

  /** Starts the workers. Completes when every module has restored its saved slice. */
  async load(dependencies: WorkerDependencies): Promise<void> {
    await this.runner.run(rootWorker, this.modules, dependencies).toPromise();
  }
}
