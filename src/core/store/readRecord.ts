import type {Action} from 'redux';
import {call, put} from '#/core/store/effects';

import {QuilApiError} from '#/core/api/RestApi';

type RecordReading<Answer> = {
  read: () => Promise<Answer>;
  /** Whether it has failed because there is no such record any more. */
  isGone: (error: unknown) => Promise<boolean>;
  /** Tells the slice, as after a deletion: lists lose the record, and its page says what has become of it. */
  gone: () => Action;
};

/** The site has said that there is no such record any more. */
export class RecordGone extends QuilApiError {}

/** The record is there; something that its page shows besides couldn't be read. A form does without. */
export class RecordIncomplete extends QuilApiError {}

/** Reads one record for its page. */
export function* readRecord<Answer>({read, isGone, gone}: RecordReading<Answer>) {
  try {
    return yield* call(read);
  } catch (error) {
    // A site that can't say it hasn't said it.
    if (!(yield* call(() => isGone(error).catch(() => false)))) throw error;
    yield* put(gone());
    throw new RecordGone('API_ERROR', error instanceof Error ? error.message : undefined);
  }
}
