import type {Action} from 'redux';

import {isRefusal} from '#/core/api/lostResponses';
import {QuilApiError} from '#/core/api/RestApi';
import {describeError} from '#/core/utils/describeError';

import {all, call, put} from './effects';
import type {Steps} from './moduleSaga';

type RecordRequest<Data> = {
  read: () => Promise<Data>;
  /** Whether the error means that the record no longer exists. */
  isGone: (error: unknown) => Promise<boolean>;
  /** Creates the same action as a deletion does: lists lose the record, and its page says that it no longer exists. */
  gone: () => Action;
};

/** Thrown when the site has confirmed that the record no longer exists. */
export class RecordGone extends QuilApiError {}

/** Thrown when the record itself was fetched, but not everything else that its page shows. Forms ignore it. */
export class RecordIncomplete extends QuilApiError {}

export function* readRecord<Data>({read, isGone, gone}: RecordRequest<Data>) {
  try {
    return yield* call(read);
  } catch (error) {
    // If the site can't confirm it, the original error counts.
    if (!(yield* call(() => isGone(error).catch(() => false)))) throw error;
    yield* put(gone());
    throw new RecordGone('API_ERROR', error instanceof Error ? error.message : undefined);
  }
}

/**
 * Fetches what else a record's page shows. Returns false if any of it was lost. What the site refuses is only left out,
 * as a retry wouldn't help.
 */
export function* readParts(parts: Steps[]) {
  let isComplete = true;
  const read = function* (part: Steps) {
    try {
      yield* part();
    } catch (error) {
      console.warn(`FETCH PART OF RECORD ERROR: ${describeError(error)}`);
      if (!isRefusal(error)) isComplete = false;
    }
  };
  yield* all(parts.map((part) => call(read, part)));
  return isComplete;
}
