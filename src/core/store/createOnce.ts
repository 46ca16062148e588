import {call} from '#/core/store/effects';

import {isRefusal} from '#/core/api/lostAnswers';
import {isRecord, sameId, type Id} from '#/core/utils/values';

import {ofUser} from './ofUser';

type Creation = {
  /** The open form that saves. Without it every save stands alone. */
  formId?: string;
  /** Of a record that exists already: it is changed. */
  id?: Id;
  write: (id?: Id) => Promise<unknown>;
  /** When the answer to a write got lost: finds the records that equal what was sent. `since` is when it was sent. */
  find: (since: number) => Promise<Id[]>;
  /** Ids that the app knew before the save: the new record's isn't among them. */
  held?: readonly Id[];
};

/**
 * The server answers a write with a list of the written records, or with a record that has them under their ids. Some
 * answer with the record itself, or only that all went well.
 */
const idOfWritten = (written: unknown): Id | undefined => {
  if (!Array.isArray(written) && !isRecord(written)) return undefined;
  if ('id' in written) return written.id;
  const [[key, record] = []] = Object.entries(written).filter(([, value]) => isRecord(value));
  return record?.id ?? (isRecord(written) ? key : undefined);
};

/**
 * Lets a form be saved again after a failure without creating its record twice. What it has created is remembered; when
 * the connection broke before the site could answer, the site is asked first whether the record is there.
 */
export const createFormMemory = () => {
  const created = ofUser(new Map<string, Id>());
  const unconfirmed = ofUser(new Map<string, () => Promise<Id | undefined>>());

  /** A record that another form has created, however alike, isn't this form's: it would be overwritten. */
  const isOthers = (formId: string, id: Id) => [...created].some(([form, made]) => form !== formId && sameId(made, id));

  /** Creates a row, or changes the one that is there. Gives its id, unless the site can't say it. */
  return function* createOnce({formId = '', id, write, find, held = []}: Creation) {
    let known = id ?? created.get(formId);
    const findMade = unconfirmed.get(formId);
    if (!known && findMade) {
      known = yield* call(findMade);
      if (known) created.set(formId, known);
    }
    const since = Date.now();
    const findNew = async () => {
      const isNew = (found: Id) => !held.some((one) => sameId(one, found)) && !isOthers(formId, found);
      return (await find(since)).find(isNew);
    };
    if (formId && !known) unconfirmed.set(formId, findNew);
    try {
      const written = yield* call(() => write(known));
      const writtenId = known ?? idOfWritten(written) ?? (yield* call(() => findNew().catch(() => undefined)));
      if (formId && writtenId) created.set(formId, writtenId);
      unconfirmed.delete(formId);
      return writtenId;
    } catch (error) {
      if (isRefusal(error)) unconfirmed.delete(formId);
      throw error;
    }
  };
};
