import {call, cancelled, put} from 'typed-redux-saga/macro';

import {isLoginEnd} from '#/core/api/RestApi';
import {describeError} from '#/core/utils/describeError';

import type {Steps} from './moduleSaga';
import {RequestActions} from './requestActions';

/**
 * Runs an operation that the user started (a save, a delete) and keeps its status under `key` for the screens:
 * in progress, then success, failed or, when a newer request or the end of the login ended it, cancelled.
 * `warning` opens the line in the debug log when it fails. Gives whether it succeeded.
 */
export function* trackRequest(key: string, warning: string, steps: Steps) {
  // As a task of its own: a generator that is cancelled while it waits within `yield*` for a `finally` that yields
  // would go on behind it, as if nothing had happened.
  return yield* call(track, key, warning, steps);
}

function* track(key: string, warning: string, steps: Steps) {
  let ended = false;
  try {
    yield* put(RequestActions.requestInProgress({key}));
    yield* call(steps);
    yield* put(RequestActions.requestSuccess({key}));
    ended = true;
    return true;
  } catch (error) {
    ended = true;
    console.warn(`${warning}: ${describeError(error)}`);
    yield* put(isLoginEnd(error) ? RequestActions.requestCanceled({key}) : RequestActions.requestFailed({key, error}));
    return false;
  } finally {
    if (!ended && (yield* cancelled())) yield* put(RequestActions.requestCanceled({key}));
  }
}
