import {shallowEqual} from 'react-redux';
import type {Action} from 'redux';
import {put, select} from '#/core/store/effects';

import {siteWrites} from '#/core/api/siteWrites';
import {isId, type AnyRecord} from '#/core/utils/values';

import {guarded} from './moduleSaga';
import type {RootState} from './RootState';

/**
 * A list that a site hands out page by page. The slice holds the ids in the site's order, with the records in a map
 * beside them; the next page starts behind as many rows as are held. After an absence the whole held part is read
 * again in one request.
 *
 * The first half of this file is for the slice, the second for the worker.
 */
export type HeldList = {
  ids: string[];
  isLastPage: boolean;
  hasFailed?: boolean;
  /** What the user has chosen to see in it. */
  choice?: string;
  /** It was read with another choice, which may have been made in a list that shares it. */
  isOutdated?: boolean;
};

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

export const withPage = (held: string[], page: string[], {reset, rowCount, limit}: PageOptions): HeldList => {
  const ids = reset ? page : withIds(held, page);
  // On the site rows may have moved from one page to the next meanwhile: where held ones come again others are missing.
  const isWhole = reset || ids.length === held.length + page.length;
  return {ids, isLastPage: rowCount < limit && isWhole};
};

type RereadOptions = {
  /** How many rows came, those without an id too. */
  rowCount: number;
  requestedCount: number;
};

/**
 * The list after its held rows were read again. The site was asked for one row more: if that came, there may be further
 * pages. It stays only in a list that was complete, where an entry that is new would else push out the last one: any other
 * would grow with each return to the app.
 */
export const withReread = (held: HeldList, reread: string[], {rowCount, requestedCount}: RereadOptions): HeldList => {
  if (rowCount < requestedCount) return {ids: reread, isLastPage: true};
  return {ids: held.isLastPage ? reread : reread.slice(0, requestedCount - 1), isLastPage: false};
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
  const {name, list, keyOf = () => '', read, pageRead, pageFailed, rereading} = options;
  /** For each list, how many writes had ended when it was last read. */
  const writesSeen = new Map<string, number>();

  function* getHeld(request: Request) {
    return list.shown(keyOf(request))(yield* select());
  }

  /**
   * Whether rows no longer fit to the list that they were asked for: when an entry has gone from it meanwhile, say, the next
   * page would leave one out. Then they are asked for again.
   */
  function* hasChanged(request: Request, before: HeldList) {
    const now = yield* getHeld(request);
    return before.choice !== now.choice || !(request.reset || shallowEqual(before.ids, now.ids));
  }

  /** Reads the first page or the next one. */
  function* readPage(request: Request, limit = list.limit()): Generator<any, void, any> {
    const before = yield* getHeld(request);
    const offset = request.reset || before.isOutdated ? 0 : before.ids.length;
    const steps = function* () {
      const answer = yield* read({offset, limit}, request, false);
      if (yield* hasChanged(request, before)) return yield* readPage(request, limit);
      writesSeen.set(keyOf(request), siteWrites.count());
      yield* put(pageRead(answer, request));
      const {ids, isLastPage} = yield* getHeld(request);
      // Some of the rows were held already: entries have come or moved, and the end might never be reached.
      if (offset && !isLastPage && ids.length < offset + limit) yield* reread(request, limit);
    };
    yield* guarded(`FETCH ${name} ERROR`, steps, () => pageFailed(request));
  }

  /** Reads all that is held again, in one request, and so many rows behind it. */
  function* reread(request: Request, more = 0): Generator<any, void, any> {
    const before = yield* getHeld(request);
    const count = before.ids.length;
    const first = {...request, reset: true};
    // There may be a first entry by now. What nobody has asked for yet is read when it is opened.
    if (!count) return before.isLastPage || before.hasFailed ? yield* readPage(first) : undefined;
    if (!rereading) return yield* readPage(first, Math.max(count + more, list.limit()));
    const requestedCount = count + more + 1;
    const steps = function* () {
      const answer = yield* read({offset: 0, limit: requestedCount}, request, true);
      if (yield* hasChanged(request, before)) return yield* reread(request, more);
      writesSeen.set(keyOf(request), siteWrites.count());
      yield* put(rereading.read(answer, requestedCount, request));
    };
    yield* put(rereading.started(request));
    yield* guarded(`FETCH ${name} SNAPSHOT ERROR`, steps, () => {
      // Rows from before a change can't stand there as if nothing had happened.
      const isOutdated = siteWrites.count() > (writesSeen.get(keyOf(request)) ?? 0);
      return isOutdated ? pageFailed(request) : rereading.failed(request);
    });
  }

  const rereadHeld = (request = {} as Request) => reread(request);
  const slot = (part: string) => ({slot: (request: Request) => `${name} ${part} ${keyOf(request)}`});
  return {readPage: Object.assign(readPage, slot('page')), rereadHeld: Object.assign(rereadHeld, slot('held'))};
};
