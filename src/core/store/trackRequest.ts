import {call, cancelled, put} from 'typed-redux-saga/macro';

import {isLoginEnd} from '#/core/api/RestApi';
import {siteWrites} from '#/core/api/siteWrites';
import {describeError} from '#/core/utils/describeError';

import type {Steps} from './moduleSaga';
import {RequestActions} from './requestActions';

/** How much the app had written when each request began that has succeeded. */
const writesBefore = new Map<string, number>();
/** Whether it has read what the site has since the last write. */
export const isNewerThanWrites = (key: string) => writesBefore.get(key) === siteWrites.count();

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
  const writes = siteWrites.count();
  try {
    yield* put(RequestActions.requestInProgress({key}));
    yield* call(steps);
    writesBefore.set(key, writes);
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
