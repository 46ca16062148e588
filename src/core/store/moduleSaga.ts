import {type Action} from 'redux';
import {shallowEqual} from 'react-redux';
import type {Task} from 'redux-saga';
import {all, call, cancel, fork, put, race, select, take, takeLatest} from '#/core/store/effects';

import {deepMerge} from '#/core/config/deepMerge';
import {describeError} from '#/core/utils/describeError';
import {isRecord, type AnyRecord} from '#/core/utils/values';

import type {RootWorker, WorkerDependencies} from './FeatureModule';
import {handOn, tellEnd} from './followRequest';
import {GlobalActionTypes} from './globalActions';
import {isTracked} from './requestActions';
import type {RootState} from './RootState';
import {trackRequest} from './trackRequest';

type Handler = (action: any) => Generator<any, unknown, any>;
/** A part of a worker, to be run as `yield* steps()`. */
export type Steps = () => Generator<any, unknown, any>;

type ActionCreator = {type: string; (...args: any[]): Action};

/** Names what an action is about, such as one contact's members: only one operation at a time runs for each name. */
type Slot<Request> = (action: Request) => unknown;
/** An operation may bring its slot along, as those of lists do. */
type Operation<Request> = ((action: Request) => Generator<any, unknown, any>) & {slot?: Slot<Request>};

/** What a worker does on an action. */
type Watched = {type: string; run: Operation<any>; slot?: Slot<any>; isWrite?: boolean};

/**
 * Ties an operation that reads to its action, whose fields it is checked against. A newer action ends the run of the older
 * one in the same slot: by default the action's request key or, without one, its type.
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
 * The same for an operation that changes something on the site. A newer one in its slot waits until it has ended. Only a
 * reset breaks it off: half of the work would be left undone, and nobody would hear of it.
 */
export const onWrite = <Creator extends ActionCreator>(
  creator: Creator,
  run: Operation<ReturnType<Creator>>,
  slot?: Slot<ReturnType<Creator>>,
): Watched => ({type: creator.type, run, slot, isWrite: true});

type ModuleSagaOptions = {
  /** Entry of the key-value store that keeps the slice between launches. */
  storageKey: string;
  /** Puts a restored record into the slice. */
  loadSuccess: (data: any) => Action;
  /** The part of the slice that is saved. */
  rehydration: (state: RootState) => unknown;
  watch?: (dependencies: WorkerDependencies) => Watched[];
  /** Starts watchers of another kind, for actions that must not end the run of an older one. */
  watchOtherwise?: (dependencies: WorkerDependencies) => Generator<any, void, any>;
  /** `auth` saves its slice itself, when the login changes. */
  savesOnBackground?: boolean;
  /**
   * Action types whose work goes on through a reset. All other work ends there, so that no late answer brings a former
   * user's data back.
   */
  survivesReset?: readonly string[];
  /** Runs after the restore and before the module reports itself loaded; a failure is logged. */
  onRestored?: (dependencies: WorkerDependencies, data: AnyRecord | null) => Generator<any, void, any>;
  /** Clears what the module keeps elsewhere, beside the deletion of the stored copy. */
  onReset?: (dependencies: WorkerDependencies) => Generator<any, void, any>;
};

function* nothing() {}

/** For the debug log: "FETCH NOTES ERROR" of `QUIL/NOTES/FETCH_NOTES`. */
const describeFailure = (type: string) => `${type.split('/').at(-1)?.replaceAll('_', ' ')} ERROR`;

/**
 * Runs a handler so that its failure ends this run only, never the watcher that started it. `failed` tells the slice of
 * it, where somebody waits for the end.
 */
export function* guarded(name: string, run: Steps, failed?: (error: unknown) => Action) {
  try {
    yield* run();
  } catch (error) {
    console.warn(`${name}: ${describeError(error)}`);
    if (failed) yield* put(failed(error));
  }
}

/** Saves a slice at once. By itself it is saved when the app goes to the background. */
export const savingSteps = (
  {keyValueStore}: WorkerDependencies,
  storageKey: string,
  rehydration: (state: RootState) => unknown,
): Steps =>
  function* () {
    yield* fork(keyValueStore.save, storageKey, yield* select(rehydration));
  };

/** Runs a handler until it ends or the user's data is cleared, whichever comes first. */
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

/** What an operation does for an action. */
type Run = {action: Action; task: Task};

/** One watcher for all types of a module: every dispatched action has to pass every watcher there is. */
function* answerEach(
  operations: Map<string, Watched>,
  answer: (run: Handler, action: Action, before?: Task) => Generator<any, void, any>,
) {
  const reads = new Map<string, Run>();
  const writes = new Map<string, Run>();

  function* answerNext() {
    const action = yield* take<Action>(({type}: Action) => operations.has(type));
    const operation = operations.get(action.type)!;
    const running = operation.isWrite ? writes : reads;
    const slot = slotOf(operation, action);
    const older = running.get(slot);
    if (older && !operation.isWrite) {
      handOn(older.action, action);
      yield* cancel(older.task);
    }
    const task = yield* fork(function* () {
      yield* answer(operation.run, action, operation.isWrite ? older?.task : undefined);
      if (running.get(slot)?.action === action) running.delete(slot);
    });
    if (task.isRunning()) running.set(slot, {action, task});
  }

  // An action may hold a password or a picture. A loop that waits would still hold the last one's.
  while (true) yield* answerNext();
}

/**
 * The frame of every module's root worker: restore the saved slice, report the module as loaded whatever happened,
 * then answer the module's actions, save the slice in the background and delete the saved copy on a reset.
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
      /** The slice as it is known to be stored. */
      let saved: unknown;
      /** What a start without a stored copy begins with. */
      let initial: unknown;

      yield* guarded(`RESTORE ${storageKey} ERROR`, function* () {
        initial = yield* select(rehydration);
        const stored = yield* call(keyValueStore.get, storageKey);
        const data = isRecord(stored) ? stored : null;
        // An older version may have stored it, without what has been added since.
        if (data) yield* put(loadSuccess(isRecord(initial) ? deepMerge(data, initial) : data));
        yield* onRestored(dependencies, data);
        saved = yield* select(rehydration);
      });
      yield* put(loadingChannel, true as const);

      yield* fork(answerEach, operations, function* (handler: Handler, action: Action, before?: Task) {
        const name = describeFailure(action.type);
        const steps = () => handler(action);
        const run = function* () {
          if (before?.isRunning()) yield* call(() => before.toPromise());
          yield* isTracked(action) ? trackRequest(action, name, steps) : guarded(name, steps);
        };
        yield* survivesReset.includes(action.type) ? run() : untilReset(run);
        // A write that was still waiting for its turn when a reset came.
        tellEnd(action, 'none');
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
        // The stored copy goes. What outlives the reset differs from this, and is stored anew.
        saved = initial;
        // Both begin at once: what the one who caused the reset saves afterwards must not be deleted.
        yield* all([
          call(guarded, `DELETE ${storageKey} ERROR`, function* () {
            yield* call(keyValueStore.delete, storageKey);
          }),
          call(guarded, `RESET ${storageKey} ERROR`, () => onReset(dependencies)),
        ]);
      });
    };
  };
