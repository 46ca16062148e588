import {isLoginEnd} from '#/core/api/RestApi';
import {siteWrites} from '#/core/api/siteWrites';
import {describeError} from '#/core/utils/describeError';

import {call, put} from './effects';
import {runCallbacks} from './followRequest';
import type {Steps} from './moduleSaga';
import {RecordIncomplete} from './readRecord';
import {RequestActions, type RequestStatus, type TrackedAction} from './requestActions';

/** By request key: how many writes had ended when its last successful run began. */
const writesBefore = new Map<string, number>();

/** Whether the last successful request with this key began after the app's last write, and so includes it. */
export const isNewerThanWrites = (key: string): boolean => writesBefore.get(key) === siteWrites.count();

/**
 * Runs an action's steps and keeps their status under the action's key: in progress, then success, failed or, if a
 * newer request or the end of the login has ended them, cancelled. `warning` precedes the error in the debug log. The
 * callbacks of `followRequest` are called at the end.
 */
export function* trackRequest(action: TrackedAction, warning: string, steps: Steps) {
  // `call`, not `yield*`: after a cancellation inside a `yield*` whose `finally` yields, the outer generator would
  // carry on.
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
    // Forms only need the record itself. What else its page shows is missing there, so the page offers to try again.
    runCallbacks(action, failure instanceof RecordIncomplete ? 'success' : status, failure);
  }
}
