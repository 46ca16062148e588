import {shallowEqual} from 'react-redux';
import {type Action} from 'redux';
import type {Task} from 'redux-saga';

import {deepMerge} from '#/core/config/deepMerge';
import {describeError} from '#/core/utils/describeError';
import {isRecord, type AnyRecord} from '#/core/utils/values';

import {all, call, cancel, fork, put, race, select, take, takeLatest} from './effects';
import type {RootWorker, WorkerDependencies} from './FeatureModule';
import {moveCallbacks, runCallbacks} from './followRequest';
import {GlobalActionTypes} from './globalActions';
import {isTracked} from './requestActions';
import type {RootState} from './RootState';
import {trackRequest} from './trackRequest';

type Handler = (action: any) => Generator<any, unknown, any>;
/** A part of a worker, to be run as `yield* steps()`. */
export type Steps = () => Generator<any, unknown, any>;

type ActionCreator = {type: string; (...args: any[]): Action};

/** Names what an action is about, such as one contact's members. Each name has one read and one write at a time. */
type Slot<Request> = (action: Request) => unknown;
/** Operations may define their own slot, as those of `createPagedList` do. */
type Operation<Request> = ((action: Request) => Generator<any, unknown, any>) & {slot?: Slot<Request>};

/** An operation and the type of the action that starts it. */
type Watched = {type: string; run: Operation<any>; slot?: Slot<any>; isWrite?: boolean};

/**
 * Runs a reading operation on an action. A newer action cancels the older run in the same slot, which is by default the
 * action's request key or, without one, its type.
 */
export function on<Creator extends ActionCreator>(
  creator: Creator,
  run: Operation<ReturnType<Creator>>,
  slot?: Slot<ReturnType<Creator>>,
): Watched;
export function on(type: string, run: Handler): Watched;
export function on(creator: ActionCreator | string, run: Operation<any>, slot = run.slot): Watched {
  return {type: typeof creator === 'string' ? creator : creator.type, run, slot};
}

/**
 * The same for an operation that changes data on the site. A newer one in the same slot waits instead of cancelling it,
 * since the change could be left half done. Only a reset cancels it.
 */
export const onWrite = <Creator extends ActionCreator>(
  creator: Creator,
  run: Operation<ReturnType<Creator>>,
  slot?: Slot<ReturnType<Creator>>,
): Watched => ({type: creator.type, run, slot, isWrite: true});

type ModuleSagaOptions = {
  /** The key under which the slice is stored between launches. */
  storageKey: string;
  /** Creates the action that puts the restored data into the slice. */
  loadSuccess: (data: any) => Action;
  /** The part of the slice that is saved. */
  rehydration: (state: RootState) => unknown;
  watch?: (dependencies: WorkerDependencies) => Watched[];
  /** Starts further watchers, for actions that must not cancel the run of an older one. */
  watchOtherwise?: (dependencies: WorkerDependencies) => Generator<any, void, any>;
  /** False for modules that save their slice themselves. */
  savesOnBackground?: boolean;
  /**
   * Types of actions that a reset doesn't cancel. All other runs end, so that no late response restores a former user's
   * data.
   */
  survivesReset?: readonly string[];
  /** Runs after the restore and before the module reports itself loaded; a failure is logged. */
  onRestored?: (dependencies: WorkerDependencies, data: AnyRecord | null) => Generator<any, void, any>;
  /** Clears data that the module keeps elsewhere. The stored copy is deleted in any case. */
  onReset?: (dependencies: WorkerDependencies) => Generator<any, void, any>;
};

function* nothing() {}

/** For the debug log: "FETCH NOTES ERROR" for `QUIL/NOTES/FETCH_NOTES`. */
const describeFailure = (type: string) => `${type.split('/').at(-1)?.replaceAll('_', ' ')} ERROR`;

/**
 * Runs a part of a worker and logs its error, which would otherwise end the watcher that started it. `failed` creates
 * an action that reports the error to the slice.
 */
export function* guarded(name: string, run: Steps, failed?: (error: unknown) => Action) {
  try {
    yield* run();
  } catch (error) {
    console.warn(`${name}: ${describeError(error)}`);
    if (failed) yield* put(failed(error));
  }
}

/** Saves a slice immediately. By default it is saved when the app goes to the background. */
export const createSave = (
  {keyValueStore}: WorkerDependencies,
  storageKey: string,
  rehydration: (state: RootState) => unknown,
): Steps =>
  function* () {
    yield* fork(keyValueStore.save, storageKey, yield* select(rehydration));
  };

/** Runs a part of a worker, and cancels it when the user's data is reset. */
export function* untilReset(run: Steps) {
  yield* race({run: call(run), reset: take(GlobalActionTypes.RESET)});
}

const slotOf = ({slot}: Watched, action: Action) => {
  if (slot) return String(slot(action));
  return isTracked(action) ? action.requestKey : action.type;
};

const byType = (watched: Watched[]) => {
  const operations = new Map<string, Watched>();
  for (const operation of watched) {
    if (operations.has(operation.type)) throw new Error(`A worker has two operations for ${operation.type}`);
    operations.set(operation.type, operation);
  }
  return operations;
};

type Run = {action: Action; task: Task};

/** Handles all of a module's actions with one watcher, since every dispatched action has to pass every watcher. */
function* handleEach(
  operations: Map<string, Watched>,
  execute: (run: Handler, action: Action, before?: Task) => Generator<any, void, any>,
) {
  const reads = new Map<string, Run>();
  const writes = new Map<string, Run>();

  function* handleNext() {
    const action = yield* take<Action>(({type}: Action) => operations.has(type));
    const operation = operations.get(action.type)!;
    const running = operation.isWrite ? writes : reads;
    const slot = slotOf(operation, action);
    const older = running.get(slot);
    if (older && !operation.isWrite) {
      moveCallbacks(older.action, action);
      yield* cancel(older.task);
    }
    const task = yield* fork(function* () {
      yield* execute(operation.run, action, operation.isWrite ? older?.task : undefined);
      if (running.get(slot)?.action === action) running.delete(slot);
    });
    if (task.isRunning()) running.set(slot, {action, task});
  }

  // A separate function, so that the last action, perhaps with a password, isn't kept while waiting for the next.
  while (true) yield* handleNext();
}

/**
 * Creates a module's root worker: restores the saved slice, reports the module as loaded even if that has failed, then
 * handles the module's actions, saves the slice when the app is left and deletes the saved copy on a reset.
 */
export const createModuleSaga =
  ({
    storageKey,
    loadSuccess,
    rehydration,
    watch = () => [],
    watchOtherwise = nothing,
    savesOnBackground = true,
    survivesReset = [],
    onRestored = nothing,
    onReset = nothing,
  }: ModuleSagaOptions) =>
  (dependencies: WorkerDependencies): RootWorker => {
    const {keyValueStore} = dependencies;
    const operations = byType(watch(dependencies));
    return function* rootWorker({loadingChannel}) {
      /** The slice as it was last stored. */
      let saved: unknown;
      /** The slice before anything was restored. */
      let initial: unknown;

      yield* guarded(`RESTORE ${storageKey} ERROR`, function* () {
        initial = yield* select(rehydration);
        const stored = yield* call(keyValueStore.get, storageKey);
        const data = isRecord(stored) ? stored : null;
        // Data saved by an older version lacks the fields that were added since.
        if (data) yield* put(loadSuccess(isRecord(initial) ? deepMerge(data, initial) : data));
        yield* onRestored(dependencies, data);
        saved = yield* select(rehydration);
      });
      yield* put(loadingChannel, true as const);

      yield* fork(handleEach, operations, function* (handler: Handler, action: Action, before?: Task) {
        const name = describeFailure(action.type);
        const steps = () => handler(action);
        const run = function* () {
          if (before?.isRunning()) yield* call(() => before.toPromise());
          yield* isTracked(action) ? trackRequest(action, name, steps) : guarded(name, steps);
        };
        yield* survivesReset.includes(action.type) ? run() : untilReset(run);
        // For a write that a reset has cancelled before its turn came: `trackRequest` reports all other ends.
        runCallbacks(action, 'none');
      });
      yield* watchOtherwise(dependencies);
      if (savesOnBackground) {
        yield* takeLatest([GlobalActionTypes.ON_APP_BG, GlobalActionTypes.ON_APP_IDLE], () =>
          guarded(`SAVE ${storageKey} ERROR`, function* () {
            const data = yield* select(rehydration);
            if (shallowEqual(data, saved)) return;
            yield* call(keyValueStore.save, storageKey, data);
            saved = data;
          }),
        );
      }
      yield* takeLatest(GlobalActionTypes.RESET, function* () {
        // The stored copy is deleted, so whatever survives the reset in this slice has to be saved again.
        saved = initial;
        // Both start immediately, so that they can't delete what is saved after the reset.
        yield* all([
          call(guarded, `DELETE ${storageKey} ERROR`, function* () {
            yield* call(keyValueStore.delete, storageKey);
          }),
          call(guarded, `RESET ${storageKey} ERROR`, () => onReset(dependencies)),
        ]);
      });
    };
  };
