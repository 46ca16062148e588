import {DateUtils} from '#/core/utils/DateUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import {NOTHING_FOUND_ERROR, QuilApiError, type ListOptions, type RestApi} from './RestApi';
import type {SiteRecord} from './siteRows';

/** What the site did when the connection broke before it could say so. */

/** Few phones are further from the true time. */
const CLOCK_TOLERANCE = 5 * 60_000;

/** Nobody makes more that read alike within that time. */
export const MOST_FOUND = 10;

/** The newest first. A site that breaks down over the question hasn't said that there are none. */
export const getNewest = <T extends SiteRecord<T> = AnyRecord>(api: RestApi, entity: string, options: ListOptions) =>
  api.getList<T>(entity, {...options, sortBy: 'id', sortAsc: false, emptyListErrors: [NOTHING_FOUND_ERROR]});

type Found = {id: Id; created_date?: string};

/** The newest records with these values. Empty ones are no condition. */
const findAlike = (api: RestApi, entity: string, values: AnyRecord, limit: number) =>
  getNewest<Found>(api, entity, {
    fields: ['id', 'created_date'],
    filters: Object.fromEntries(Object.entries(values).filter(([, value]) => value)),
    limit,
  });

const isThere = async (api: RestApi, entity: string, values: AnyRecord) =>
  (await findAlike(api, entity, values, 1)).length > 0;

/** Whether a date of the site lies after `since`, as far as phone and site agree on the time. */
export const isFrom = (date: string | undefined, since: number) =>
  DateUtils.timestampFromServerDate(date) > since - CLOCK_TOLERANCE;

/** Ids of records with these values that were created after `since`, the newest first. */
export const findNewRecords = async (api: RestApi, entity: string, values: AnyRecord, since: number) =>
  (await findAlike(api, entity, values, MOST_FOUND))
    .filter(({created_date}) => isFrom(created_date, since))
    .map(({id}) => id);

/** The site has said no. After any other failure nobody knows what it has done. */
export const isRefusal = (error: unknown): error is QuilApiError =>
  error instanceof QuilApiError && (error.kind === 'API_ERROR' || error.kind === 'CLIENT_ERROR');

const isOutOfReach = (error: unknown) => error instanceof QuilApiError && error.kind === 'NETWORK_ERROR';

/**
 * Whether a request about a record has failed because there is none any more. Only a site that says so counts. `alive` are
 * values that a record loses when it only goes to the site's bin.
 */
export const isGone = async (error: unknown, api: RestApi, entity: string, id: Id, alive: AnyRecord = {}) =>
  !isOutOfReach(error) && !(await isThere(api, entity, {id, ...alive}));

/** When the answer to a deletion got lost, the next try fails: there is nothing left to delete. That is no failure. */
export const untilGone = async (remove: () => Promise<unknown>, isLeft: () => Promise<unknown>) => {
  try {
    await remove();
  } catch (error) {
    if (isOutOfReach(error) || (await isLeft())) throw error;
  }
};

/** Deletes a record in that way. */
export const deleteOnce = (api: RestApi, entity: string, id: Id, alive: AnyRecord = {}) =>
  untilGone(
    () => api.delete(entity, {fields: {id}}),
    () => isThere(api, entity, {id, ...alive}),
  );
