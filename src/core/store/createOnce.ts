import {call} from 'typed-redux-saga/macro';

import {QuilApiError} from '#/core/api/RestApi';
import {isRecord, type Id} from '#/core/utils/values';

type Creation = {
  /** The open form that saves. Without it every save stands alone. */
  formId?: string;
  /** Of what exists already. */
  id?: Id;
  write: (id?: Id) => Promise<unknown>;
  /** Looks for what a write has made whose answer was lost; `since` is when it was sent. */
  find: (since: number) => Promise<Id | undefined>;
};

/** The server answers a write with a list of the written records, or with a record that has them under their ids. */
const idOfWritten = (written: unknown): Id | undefined => {
  if (Array.isArray(written)) return written[0]?.id;
  return isRecord(written) ? Object.keys(written)[0] : undefined;
};

const isRefusal = (error: unknown) =>
  error instanceof QuilApiError && (error.kind === 'API_ERROR' || error.kind === 'CLIENT_ERROR');

/**
 * Lets a form that was saved in vain be saved again without making everything twice. What it has created is remembered;
 * and when the connection broke before the site could say what it did, it is asked first.
 */
export const createFormMemory = () => {
  const created = new Map<string, Id>();
  const unconfirmed = new Map<string, () => Promise<Id | undefined>>();

  function* madeBy(formId: string) {
    const find = unconfirmed.get(formId);
    const found = find && (yield* call(find));
    if (found) created.set(formId, found);
    return created.get(formId);
  }

  return {
    /** Creates a row, or changes the one that is there. Gives its id. */
    *createOnce({formId = '', id, write, find}: Creation) {
      const known = id ?? (yield* madeBy(formId));
      if (formId && !known) {
        const since = Date.now();
        unconfirmed.set(formId, () => find(since));
      }
      try {
        const written = yield* call(() => write(known));
        const writtenId = known ?? idOfWritten(written);
        if (formId && writtenId) created.set(formId, writtenId);
        unconfirmed.delete(formId);
        return writtenId;
      } catch (error) {
        if (isRefusal(error)) unconfirmed.delete(formId);
        throw error;
      }
    },

    forget: () => {
      created.clear();
      unconfirmed.clear();
    },
  };
};
