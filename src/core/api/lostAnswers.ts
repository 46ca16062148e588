import {DateUtils} from '#/core/utils/DateUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import {NOTHING_FOUND_ERROR, QuilApiError, type ListOptions, type RestApi} from './RestApi';

/** What the site did when the connection broke before it could say so. */

/** Few phones are further from the true time. */
const CLOCK_TOLERANCE = 5 * 60_000;

/** The newest first. A site that breaks down over the question hasn't said that there are none. */
export const getNewest = <T = AnyRecord>(api: RestApi, entity: string, options: ListOptions) =>
  api.getList<T>(entity, {...options, sortBy: 'id', sortAsc: false, emptyListErrors: [NOTHING_FOUND_ERROR]});

/** Empty values are no condition. */
const findNewest = async (api: RestApi, entity: string, values: AnyRecord) => {
  const [newest] = await getNewest<{id: Id; created_date?: string}>(api, entity, {
    fields: ['id', 'created_date'],
    filters: Object.fromEntries(Object.entries(values).filter(([, value]) => value)),
    limit: 1,
  });
  return newest;
};

/** Id of the newest record with these values. */
const findRecord = async (api: RestApi, entity: string, values: AnyRecord) =>
  (await findNewest(api, entity, values))?.id;

/** Whether a date of the site lies after `since`, as far as phone and site agree on the time. */
export const isFrom = (date: string | undefined, since: number) =>
  DateUtils.timestampFromServerDate(date) > since - CLOCK_TOLERANCE;

/** The same for one that was created after `since`. */
export const findNewRecord = async (api: RestApi, entity: string, values: AnyRecord, since: number) => {
  const found = await findNewest(api, entity, values);
  return isFrom(found?.created_date, since) ? found?.id : undefined;
};

const isOutOfReach = (error: unknown) => error instanceof QuilApiError && error.kind === 'NETWORK_ERROR';

/**
 * Whether a request about a record has failed because there is none any more. Only a site that says so counts. `alive` are
 * values that a record loses when it only goes to the site's bin.
 */
export const isGone = async (error: unknown, api: RestApi, entity: string, id: Id, alive: AnyRecord = {}) =>
  !isOutOfReach(error) && !(await findRecord(api, entity, {id, ...alive}));

/** When the answer to a deletion got lost, the next try fails: there is nothing left to delete. That is no failure. */
export const untilGone = async (remove: () => Promise<unknown>, isThere: () => Promise<unknown>) => {
  try {
    await remove();
  } catch (error) {
    if (isOutOfReach(error) || (await isThere())) throw error;
  }
};

/** Deletes a record in that way. */
export const deleteOnce = (api: RestApi, entity: string, id: Id, alive: AnyRecord = {}) =>
  untilGone(
    () => api.delete(entity, {fields: {id}}),
    () => findRecord(api, entity, {id, ...alive}),
  );
