import type {Store} from 'redux';
import {call, delay, put, race} from '#/core/store/effects';

import {describeError} from '#/core/utils/describeError';

import type {RequestStatus, TrackedAction} from './requestActions';
import type {RootState} from './RootState';

type OnEnd = (status: RequestStatus, error?: unknown) => void;

/** Who waits for which request. Several may run under one key, so the state can't say whose has ended. */
const waiting = new WeakMap<object, OnEnd[]>();

/** Starts a tracked request and tells once how it ended: `none` when something else has cancelled it. */
export const followRequest = (store: Pick<Store<RootState>, 'dispatch'>, action: TrackedAction, onEnd: OnEnd): void => {
  waiting.set(action, [onEnd]);
  store.dispatch(action);
};

/** A saved form closes after this time even if the record that the page below shows has not been read again yet. */
const PATIENCE_MS = 4000;

/** For a worker: reads again what it has changed and waits until it is there. A failure is told by the page that shows it. */
export function* readAgain(reading: TrackedAction) {
  const end = new Promise((done) => waiting.set(reading, [done]));
  yield* put(reading);
  yield* race([call(() => end), delay(PATIENCE_MS)]);
}

/** `moduleSaga` calls it when a request has ended. A page's mistake must not end the worker that tells it. */
export const tellEnd = (action: object, status: RequestStatus, error?: unknown): void => {
  const followers = waiting.get(action) ?? [];
  waiting.delete(action);
  for (const tell of followers) {
    try {
      tell(status, error);
    } catch (mistake) {
      console.error(`LISTENER ERROR: ${describeError(mistake)}`);
    }
  }
};

/** `moduleSaga` calls it when a newer reading replaces an older one, whose followers then wait for the newer one. */
export const handOn = (older: object, newer: object): void => {
  const followers = [older, newer].flatMap((action) => waiting.get(action) ?? []);
  waiting.delete(older);
  waiting.set(newer, followers);
};
