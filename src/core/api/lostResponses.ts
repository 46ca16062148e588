import {DateUtils} from '#/core/utils/DateUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import {serverClockLead} from './http';
import type {ListOptions} from './requests';
import {NOTHING_FOUND_ERROR, QuilApiError, type RestApi} from './RestApi';
import type {SiteRecord} from './siteRows';

/** These functions find out what the site has done if its response was lost. */

/** How far the phone's clock may differ from the site's in spite of the correction by `serverClockLead`. */
const CLOCK_TOLERANCE = 5 * 60_000;

/** How many of the newest matching records to look at. */
export const MAX_MATCHES = 10;

/** Fetches records, the newest first. A failure of the site isn't taken for an empty list. */
export const getNewest = <T extends SiteRecord<T> = AnyRecord>(api: RestApi, entity: string, options: ListOptions) =>
  api.getList<T>(entity, {...options, sortBy: 'id', sortAsc: false, emptyListErrors: [NOTHING_FOUND_ERROR]});

type Found = {id: Id; created_date?: string};

/** Finds the newest records with these values. Empty values are ignored. */
const findMatching = (api: RestApi, entity: string, values: AnyRecord, limit: number) =>
  getNewest<Found>(api, entity, {
    fields: ['id', 'created_date'],
    filters: Object.fromEntries(Object.entries(values).filter(([, value]) => value)),
    limit,
  });

const exists = async (api: RestApi, entity: string, values: AnyRecord) =>
  (await findMatching(api, entity, values, 1)).length > 0;

/** Whether a date of the site is later than `since` on the phone's clock, which may be wrong. */
export const isLaterThan = (date: string | undefined, since: number) =>
  DateUtils.timestampFromServerDate(date) > since + serverClockLead() - CLOCK_TOLERANCE;

/** Ids of records with these values that were created after `since`, the newest first. */
export const findNewRecords = async (api: RestApi, entity: string, values: AnyRecord, since: number) =>
  (await findMatching(api, entity, values, MAX_MATCHES))
    .filter(({created_date}) => isLaterThan(created_date, since))
    .map(({id}) => id);

/** Whether the site has refused a request. After any other error, it is unknown whether the site has executed it. */
export const isRefusal = (error: unknown): error is QuilApiError =>
  error instanceof QuilApiError && (error.kind === 'API_ERROR' || error.kind === 'CLIENT_ERROR');

const isUnreachable = (error: unknown) => error instanceof QuilApiError && error.kind === 'NETWORK_ERROR';

/**
 * Whether a request has failed because its record no longer exists, which the site has to confirm. `alive` holds values
 * that a record loses when it is only moved to the site's bin.
 */
export const isGone = async (error: unknown, api: RestApi, entity: string, id: Id, alive: AnyRecord = {}) =>
  !isUnreachable(error) && !(await exists(api, entity, {id, ...alive}));

/** Deletes something, and ignores an error if nothing is left: the response to an earlier try may have been lost. */
export const ensureDeleted = async (remove: () => Promise<unknown>, isLeft: () => Promise<unknown>) => {
  try {
    await remove();
  } catch (error) {
    if (isUnreachable(error) || (await isLeft())) throw error;
  }
};

/** Deletes a record as described for `ensureDeleted`. */
export const deleteOnce = (api: RestApi, entity: string, id: Id, alive: AnyRecord = {}) =>
  ensureDeleted(
    () => api.delete(entity, {fields: {id}}),
    () => exists(api, entity, {id, ...alive}),
  );
