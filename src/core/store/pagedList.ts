import {shallowEqual} from 'react-redux';
import type {Action} from 'redux';

import {recordsIn} from '#/core/api/siteRows';
import {siteWrites} from '#/core/api/siteWrites';
import {isId, type AnyRecord} from '#/core/utils/values';

import {put, select} from './effects';
import {guarded} from './moduleSaga';
import type {RootState} from './RootState';

/**
 * A list that is fetched page by page. The slice holds the ids in the site's order, and the records in a map. The next
 * page starts after the loaded rows. When the user returns to the app, all loaded rows are fetched again in one
 * request.
 *
 * The first half of this file is for the slice, the second for the worker.
 */
export type LoadedList = {
  ids: string[];
  isLastPage: boolean;
  hasFailed?: boolean;
  /** The user's current filter and order, as text. */
  choice?: string;
  /** Whether the choice has changed since the rows were fetched, perhaps in another list that shares it. */
  isOutdated?: boolean;
};

/** Returns the rows' ids as text, each once. Rows without an id are left out, as they can't be shown. */
export const idsOf = (rows: readonly AnyRecord[], idField = 'id'): string[] => {
  const ids = new Set<string>();
  for (const {[idField]: id} of rows) if (isId(id)) ids.add(String(id));
  return [...ids];
};

/** Returns `loaded` followed by the new ids of `more`, or `loaded` itself if there are none. */
export const withIds = (loaded: string[], more: readonly string[]): string[] => {
  const known = new Set(loaded);
  const added = more.filter((id) => !known.has(id));
  return added.length ? [...loaded, ...added] : loaded;
};

type PageOptions = {
  /** True for the first page, which replaces the loaded rows. */
  reset: boolean;
  /** The number of rows received, including those without an id. */
  rowCount: number;
  limit: number;
};

export const withPage = (loaded: string[], page: string[], {reset, rowCount, limit}: PageOptions): LoadedList => ({
  ids: reset ? page : withIds(loaded, page),
  isLastPage: rowCount < limit,
});

type RefetchOptions = {
  /** The number of rows received, including those without an id. */
  rowCount: number;
  requestedCount: number;
};

/**
 * The list after its rows were fetched again. More rows than before were requested, to find out whether there are
 * further pages. The last of them is kept only if the list was complete, as a new entry would otherwise push out the
 * last loaded row. Other lists would grow with each return to the app.
 */
export const withRefetched = (
  loaded: LoadedList,
  ids: string[],
  {rowCount, requestedCount}: RefetchOptions,
): LoadedList => {
  if (rowCount < requestedCount) return {ids, isLastPage: true};
  return {ids: loaded.isLastPage ? ids : ids.slice(0, requestedCount - 1), isLastPage: false};
};

/** An action that starts an operation. `type` is only listed so that TypeScript also accepts actions without `reset`. */
export type PageRequest = {type?: string; reset?: boolean};
export type PageRange = {offset: number; limit: number};
type PageData = readonly AnyRecord[] | {values?: unknown};

const rowsIn = (data: PageData) => recordsIn(Array.isArray(data) ? data : (data as AnyRecord).values);

const withoutRows = <Data extends PageData>(data: Data) => (Array.isArray(data) ? [] : {...data, values: []}) as Data;

type PagedListOptions<Request, Data extends PageData> = {
  /** Names the list in the debug log: "CONTACTS LIST". */
  name: string;
  /** `shown` is written as a method so that TypeScript also accepts lists that need a key. */
  list: {limit: () => number; idField?: string; shown(key?: string): (state: RootState) => LoadedList};
  /** Returns the key of the list that a request is for, if there are several. */
  keyOf?: (request: Request) => string;
  /**
   * Fetches rows, and whatever is needed before they can be shown. If loaded rows are fetched again (`isRefetch`),
   * fewer fields may do.
   */
  fetchRows: (range: PageRange, request: Request, isRefetch: boolean) => Generator<any, Data, any>;
  pageFetched: (data: Data, request: Request) => Action;
  pageFailed: (request: Request) => Action;
  /** Without it, the loaded rows are fetched again as one long first page. */
  refetching?: {
    started: (request: Request) => Action;
    fetched: (data: Data, requestedCount: number, request: Request) => Action;
    failed: (request: Request) => Action;
  };
};

/**
 * Creates the operations of a paged list's worker, for `on`. A newer request cancels an older one for the same list,
 * but not for other lists.
 */
export const createPagedList = <Request extends PageRequest, Data extends PageData>(
  options: PagedListOptions<Request, Data>,
) => {
  const {name, list, keyOf = () => '', fetchRows, pageFetched, pageFailed, refetching} = options;
  /** By list key: how many writes had ended when the list was last fetched. */
  const writesSeen = new Map<string, number>();

  function* getLoaded(request: Request) {
    return list.shown(keyOf(request))(yield* select());
  }

  /**
   * Whether the list has changed during a request, which then has to be repeated. After a deletion, for example, the
   * next page would leave out a row.
   */
  function* hasChanged(request: Request, before: LoadedList) {
    const now = yield* getLoaded(request);
    return before.choice !== now.choice || !(request.reset || shallowEqual(before.ids, now.ids));
  }

  /** Fetches the first page or the next one. */
  function* fetchPage(request: Request): Generator<any, void, any> {
    const limit = list.limit();
    const before = yield* getLoaded(request);
    const offset = request.reset || before.isOutdated ? 0 : before.ids.length;
    const steps = function* () {
      let data = yield* fetchRows({offset, limit}, request, false);
      // If some rows are loaded already, entries have moved between the site's pages, and others are missing. Fetch all
      // again before the request counts as ended: otherwise the screen would fetch the next page and so cancel this.
      const hasMoved = offset > 0 && idsOf(rowsIn(data), list.idField).some((id) => before.ids.includes(id));
      if (hasMoved) data = yield* fetchRows({offset: 0, limit: offset + limit}, request, false);
      if (yield* hasChanged(request, before)) return yield* fetchPage(request);
      writesSeen.set(keyOf(request), siteWrites.count());
      yield* put(pageFetched(data, hasMoved ? {...request, reset: true} : request));
      // The site has no further rows, even if it repeats some to fill a page. An empty page ends the list.
      const isAtEnd = hasMoved && (yield* getLoaded(request)).ids.length <= offset;
      if (isAtEnd) yield* put(pageFetched(withoutRows(data), request));
    };
    yield* guarded(`FETCH ${name} ERROR`, steps, () => pageFailed(request));
  }

  /** Fetches all loaded rows again in one request. */
  function* refetch(request: Request): Generator<any, void, any> {
    const before = yield* getLoaded(request);
    const count = before.ids.length;
    const first = {...request, reset: true};
    // An empty list may have entries by now. A list that was never fetched is fetched when it is opened.
    if (!count) return before.isLastPage || before.hasFailed ? yield* fetchPage(first) : undefined;
    // At least a full page: a short list may have got several new entries, and can't be scrolled to fetch them.
    const requestedCount = Math.max(count + (refetching ? 1 : 0), list.limit());
    const steps = function* () {
      const data = yield* fetchRows({offset: 0, limit: requestedCount}, request, true);
      if (yield* hasChanged(request, before)) return yield* refetch(request);
      writesSeen.set(keyOf(request), siteWrites.count());
      yield* put(refetching ? refetching.fetched(data, requestedCount, request) : pageFetched(data, first));
    };
    if (refetching) yield* put(refetching.started(request));
    yield* guarded(`FETCH ${name} SNAPSHOT ERROR`, steps, () => {
      // After a write the loaded rows may be wrong, so the failure has to be shown.
      const isOutdated = siteWrites.count() > (writesSeen.get(keyOf(request)) ?? 0);
      return isOutdated || !refetching ? pageFailed(request) : refetching.failed(request);
    });
  }

  const refetchRows = (request = {} as Request) => refetch(request);
  const slot = (part: string) => ({slot: (request: Request) => `${name} ${part} ${keyOf(request)}`});
  return {fetchPage: Object.assign(fetchPage, slot('page')), refetchRows: Object.assign(refetchRows, slot('rows'))};
};
