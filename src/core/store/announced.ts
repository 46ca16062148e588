import type {Action} from 'redux';
import {call, cancelled, put} from 'typed-redux-saga/macro';

import {guarded, type Steps} from './moduleSaga';

type Announcements = {started: Action; failed: Action};

/**
 * Tells the slice when the steps begin and when they fail. They also count as failed when a newer request has ended them:
 * whoever counts what runs has to hear of every end.
 */
export function* announced(name: string, {started, failed}: Announcements, steps: Steps) {
  // A task of its own, see `trackRequest`.
  yield* call(function* () {
    yield* put(started);
    try {
      yield* guarded(name, steps, () => failed);
    } finally {
      if (yield* cancelled()) yield* put(failed);
    }
  });
}
