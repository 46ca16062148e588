import {call, put} from '#/core/store/effects';

import {isLoginEnd} from '#/core/api/RestApi';
import {siteWrites} from '#/core/api/siteWrites';
import {describeError} from '#/core/utils/describeError';

import {tellEnd} from './followRequest';
import type {Steps} from './moduleSaga';
import {RequestActions, type RequestStatus, type TrackedAction} from './requestActions';

/** For each request key: how many writes had ended when its last successful run began. */
const writesBefore = new Map<string, number>();

/** Whether the last successful reading under this key began after the app's last write, and so shows it. */
export const isNewerThanWrites = (key: string): boolean => writesBefore.get(key) === siteWrites.count();

/**
 * Runs what an action asks for and keeps its status under the action's key for the screens: in progress, then success,
 * failed or, when a newer request or the end of the login ended it, cancelled. `warning` opens the line in the debug log
 * when it fails. Whoever follows the action hears of its end.
 */
export function* trackRequest(action: TrackedAction, warning: string, steps: Steps) {
  // As a task of its own: a generator that is cancelled while it waits within `yield*` for a `finally` that yields
  // would go on behind it, as if nothing had happened.
  yield* call(track, action, warning, steps);
}

function* track(action: TrackedAction, warning: string, steps: Steps) {
  const key = action.requestKey;
  let status: RequestStatus = 'none';
  let failure: unknown;
  const writes = siteWrites.count();
  try {
    yield* put(RequestActions.requestInProgress({key}));
    yield* call(steps);
    writesBefore.set(key, writes);
    status = 'success';
  } catch (error) {
    console.warn(`${warning}: ${describeError(error)}`);
    if (!isLoginEnd(error)) [status, failure] = ['failed', error];
  } finally {
    if (status === 'success') yield* put(RequestActions.requestSuccess({key}));
    else if (status === 'failed') yield* put(RequestActions.requestFailed({key, error: failure}));
    else yield* put(RequestActions.requestCanceled({key}));
    tellEnd(action, status, failure);
  }
}
