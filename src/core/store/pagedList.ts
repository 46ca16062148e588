import type {Action} from 'redux';
import {put, select} from 'typed-redux-saga/macro';

import {siteWrites} from '#/core/api/siteWrites';
import {isId, type AnyRecord} from '#/core/utils/values';

import {guarded, type Steps} from './moduleSaga';
import type {RootState} from './RootState';

/**
 * A list that a site hands out page by page. The slice holds the ids in the site's order, with the records in a map
 * beside them; the next page starts behind as many rows as are held. After an absence the whole held part is read
 * again in one request.
 *
 * The first half of this file is for the slice, the second for the worker.
 */
type HeldList = {ids: string[]; isLastPage: boolean; hasFailed?: boolean};

/** Ids as text, whatever the site sends, each once. A row without one can't be shown. */
export const idsOf = (rows: readonly AnyRecord[], idField = 'id'): string[] => {
  const ids = new Set<string>();
  for (const {[idField]: id} of rows) if (isId(id)) ids.add(String(id));
  return [...ids];
};

/** `more` behind `held`, each id once; `held` itself when nothing is new. */
export const withIds = (held: string[], more: readonly string[]): string[] => {
  const known = new Set(held);
  const added = more.filter((id) => !known.has(id));
  return added.length ? [...held, ...added] : held;
};

type PageOptions = {
  /** The first page, which replaces what is held. */
  reset: boolean;
  /** How many rows came, those without an id too. */
  rowCount: number;
  limit: number;
};

export const withPage = (held: string[], page: string[], {reset, rowCount, limit}: PageOptions): HeldList => ({
  // On the site rows may have moved from one page to the next meanwhile, so a page can bring held ones again.
  ids: reset ? page : withIds(held, page),
  isLastPage: rowCount < limit,
});

type RereadOptions = {
  /** How many rows came, those without an id too. */
  rowCount: number;
  requestedCount: number;
};

/**
 * The list after its held rows were read again. The site was asked for one row more: if that came, there may be further
 * pages. It stays only in a list that was complete, at whose end nobody asks for a next page: any other would grow with each
 * return to the app. Pages that arrived during the request stay, too.
 */
export const withReread = (held: HeldList, reread: string[], {rowCount, requestedCount}: RereadOptions): HeldList => {
  if (rowCount < requestedCount) return {ids: reread, isLastPage: true};
  const arrivedMeanwhile = held.ids.slice(requestedCount - 1);
  if (!arrivedMeanwhile.length) {
    return {ids: held.isLastPage ? reread : reread.slice(0, requestedCount - 1), isLastPage: false};
  }
  return {ids: withIds(reread, arrivedMeanwhile), isLastPage: held.isLastPage};
};

export type PageRequest = {type?: string; reset?: boolean};
export type PageRange = {offset: number; limit: number};

type PagedListOptions<Request, Answer> = {
  /** Names the list in the debug log: "CONTACTS LIST". */
  name: string;
  /** `shown` is written as a method: TypeScript then takes lists that need a key, too. */
  list: {limit: () => number; shown(key?: string): (state: RootState) => HeldList};
  /** Which list of several a request is about. */
  keyOf?: (request: Request) => string;
  /**
   * Asks the site for rows, and for what has to be known before they are shown. When held rows are read again
   * (`isReread`), fewer fields may do.
   */
  read: (range: PageRange, request: Request, isReread: boolean) => Generator<any, Answer, any>;
  /** Where the slice has no case for the request itself: told when the reading begins. */
  started?: (request: Request) => Action;
  pageRead: (answer: Answer, request: Request) => Action;
  pageFailed: (request: Request) => Action;
  /** Without it, held rows are read again as one long first page. */
  rereading?: {
    started: (request: Request) => Action;
    read: (answer: Answer, requestedCount: number, request: Request) => Action;
    failed: (request: Request) => Action;
  };
};

/**
 * The operations of a paged list's worker, for `on`. Each list that they are about has slots of its own: a newer request
 * for a list ends the older one, and none for another.
 */
export const createPagedList = <Request extends PageRequest, Answer>(options: PagedListOptions<Request, Answer>) => {
  const {name, list, keyOf = () => '', read, started, pageRead, pageFailed, rereading} = options;
  /** For each list, the newest request for its first page. Answers to older requests are dropped. */
  const beginnings = new Map<string, Request>();
  /** For each list, how many writes had ended when it was last read. */
  const writesSeen = new Map<string, number>();

  /** Asks the site and tells the slice of the answer. After a new beginning neither answer nor failure counts. */
  const asking = (request: Request, ask: () => Generator<any, Action, any>): Steps => {
    const key = keyOf(request);
    const beginning = beginnings.get(key);
    const isLate = () => beginning !== beginnings.get(key);
    return function* () {
      try {
        const answer = yield* ask();
        if (isLate()) return;
        writesSeen.set(key, siteWrites.count());
        yield* put(answer);
      } catch (error) {
        if (!isLate()) throw error;
      }
    };
  };

  function* readRange(range: PageRange, request: Request) {
    const steps = asking(request, function* () {
      return pageRead(yield* read(range, request, false), request);
    });
    if (started) yield* put(started(request));
    yield* guarded(`FETCH ${name} ERROR`, steps, () => pageFailed(request));
  }

  function* begin(request: Request, limit = list.limit()) {
    const first = {...request, reset: true};
    beginnings.set(keyOf(request), first);
    yield* readRange({offset: 0, limit}, first);
  }

  /** Reads all that is held again, in one request, and so many rows behind it. */
  function* rereadWith(more: number, request: Request) {
    const {ids, isLastPage, hasFailed} = list.shown(keyOf(request))(yield* select());
    if (!ids.length) {
      // There may be a first entry by now. What nobody has asked for yet is read when it is opened.
      if (isLastPage || hasFailed) yield* begin(request);
      return;
    }
    if (!rereading) return yield* begin(request, ids.length + list.limit());
    const requestedCount = ids.length + more + 1;
    const steps = asking(request, function* () {
      const answer = yield* read({offset: 0, limit: requestedCount}, request, true);
      return rereading.read(answer, requestedCount, request);
    });
    yield* put(rereading.started(request));
    yield* guarded(`FETCH ${name} SNAPSHOT ERROR`, steps, () => {
      // Rows from before a change can't stand there as if nothing had happened.
      const isOutdated = siteWrites.count() > (writesSeen.get(keyOf(request)) ?? 0);
      return isOutdated ? pageFailed(request) : rereading.failed(request);
    });
  }

  const rereadHeld = (request = {} as Request) => rereadWith(0, request);

  /** Reads the first page or the next one. */
  function* readPage(request: Request) {
    if (request.reset) return yield* begin(request);
    const key = keyOf(request);
    const shown = list.shown(key);
    const held = shown(yield* select()).ids.length;
    const writes = siteWrites.count();
    const beginning = beginnings.get(key);
    yield* readRange({offset: held, limit: list.limit()}, request);
    // A search isn't ended by the next one: it must not begin anew what is no longer looked for.
    if (beginning !== beginnings.get(key)) return;
    const {ids, isLastPage, hasFailed} = shown(yield* select());
    // Entries have come or gone meanwhile: rows are missing between the pages, or the end would never be reached.
    const missing = isLastPage ? 0 : held + list.limit() - ids.length;
    if (!hasFailed && (missing > 0 || siteWrites.count() > writes)) yield* rereadWith(Math.max(missing, 0), request);
  }

  const slot = (part: string) => ({slot: (request: Request) => `${name} ${part} ${keyOf(request)}`});
  return {readPage: Object.assign(readPage, slot('page')), rereadHeld: Object.assign(rereadHeld, slot('held'))};
};
