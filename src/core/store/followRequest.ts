import type {Store} from 'redux';

import {describeError} from '#/core/utils/describeError';

import {call, delay, put, race} from './effects';
import type {RequestStatus, TrackedAction} from './requestActions';
import type {RootState} from './RootState';

type OnEnd = (status: RequestStatus, error?: unknown) => void;

/** Callbacks by action. The store only knows the status of a request key, which several requests may share. */
const callbacks = new WeakMap<object, OnEnd[]>();

/** Dispatches a tracked request and calls `onEnd` once, with the status `none` if it was cancelled. */
export const followRequest = (store: Pick<Store<RootState>, 'dispatch'>, action: TrackedAction, onEnd: OnEnd): void => {
  callbacks.set(action, [onEnd]);
  store.dispatch(action);
};

/** A saved form closes after this time, even if the record on the page below is still being fetched. */
const MAX_REFETCH_MS = 4000;

/** For workers: fetches changed data again and waits for it. Errors are shown by the page with that data. */
export function* refetch(request: TrackedAction) {
  const ended = new Promise((resolve) => callbacks.set(request, [resolve]));
  yield* put(request);
  yield* race([call(() => ended), delay(MAX_REFETCH_MS)]);
}

/** Called when a request has ended. Errors in callbacks are only logged, as they would otherwise end the worker. */
export const runCallbacks = (action: object, status: RequestStatus, error?: unknown): void => {
  const onEnds = callbacks.get(action) ?? [];
  callbacks.delete(action);
  for (const callback of onEnds) {
    try {
      callback(status, error);
    } catch (thrown) {
      console.error(`LISTENER ERROR: ${describeError(thrown)}`);
    }
  }
};

/** Called when a newer request replaces an older one, whose callbacks then wait for the newer one. */
export const moveCallbacks = (older: object, newer: object): void => {
  const onEnds = [older, newer].flatMap((action) => callbacks.get(action) ?? []);
  callbacks.delete(older);
  callbacks.set(newer, onEnds);
};
