import {isRefusal} from '#/core/api/lostResponses';
import {isRecord, sameId, type Id} from '#/core/utils/values';

import {call} from './effects';
import {perUser} from './perUser';

type Creation = {
  /** Identifies the open form, so that a repeated save is recognised. Without it, each save is independent. */
  formId?: string;
  /** Id of an existing record, which is then updated. */
  id?: Id;
  write: (id?: Id) => Promise<unknown>;
  /** Finds records equal to the one that was sent at `since`. Called if the response was lost or contained no id. */
  find: (since: number) => Promise<Id[]>;
  /** Ids that were known before the save, so none of them is the new record's. */
  knownIds?: readonly Id[];
};

/**
 * Returns the id of the written record. Servers respond with a list of records, with a map of them by id, with the
 * record itself, or without any record.
 */
const idOfWritten = (written: unknown): Id | undefined => {
  if (!Array.isArray(written) && !isRecord(written)) return undefined;
  if ('id' in written) return written.id;
  const [[key, record] = []] = Object.entries(written).filter(([, value]) => isRecord(value));
  return record?.id ?? (isRecord(written) ? key : undefined);
};

/**
 * Lets a form be saved again after a failure without creating its record twice. The id of a created record is
 * remembered; after a lost response, the next save first checks whether the site has the record.
 */
export const createFormMemory = () => {
  const created = perUser(new Map<string, Id>());
  const unconfirmed = perUser(new Map<string, () => Promise<Id | undefined>>());

  /** Whether another form has created the record. Taking it for this form's would overwrite it. */
  const isOthers = (formId: string, id: Id) => [...created].some(([form, made]) => form !== formId && sameId(made, id));

  /** Creates the record, or updates it if it exists. Returns its id, or undefined if it can't be found out. */
  return function* createOnce({formId = '', id, write, find, knownIds = []}: Creation) {
    let known = id ?? created.get(formId);
    const findMade = unconfirmed.get(formId);
    if (!known && findMade) {
      known = yield* call(findMade);
      if (known) created.set(formId, known);
    }
    const since = Date.now();
    const findNew = async () => {
      const isNew = (found: Id) => !knownIds.some((one) => sameId(one, found)) && !isOthers(formId, found);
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
