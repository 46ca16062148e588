import type {Action} from 'redux';

import {QuilApiError} from '#/core/api/RestApi';

import {call, put} from './effects';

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
