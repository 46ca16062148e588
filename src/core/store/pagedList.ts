import type {Action} from 'redux';
import {call, cancelled, put, select} from 'typed-redux-saga/macro';

import type {AnyRecord} from '#/core/utils/values';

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
  for (const {[idField]: id} of rows) if (id !== undefined && id !== null && id !== '') ids.add(String(id));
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

/**
 * After the held part was read again. One row more than held was asked for: when it came, there are further pages.
 * Pages that arrived during the request stay behind what it brought.
 */
export const withReread = (held: HeldList, reread: string[], requestedCount: number): HeldList => {
  if (reread.length < requestedCount) return {ids: reread, isLastPage: true};
  const arrivedMeanwhile = held.ids.slice(requestedCount - 1);
  if (arrivedMeanwhile.length) return {ids: withIds(reread, arrivedMeanwhile), isLastPage: held.isLastPage};
  return {ids: reread.slice(0, requestedCount - 1), isLastPage: false};
};

export type PageRequest = {type?: string; reset?: boolean};
export type PageRange = {offset: number; limit: number};

type Answers<Request, Answer> = {
  pageRead: (answer: Answer, request: Request) => Action;
  pageFailed: (request: Request) => Action;
  rereadStarted: (request: Request) => Action;
  reread: (answer: Answer, requestedCount: number, request: Request) => Action;
  rereadFailed: (request: Request) => Action;
};

type PagedListOptions<Request, Answer> = Answers<Request, Answer> & {
  /** Names the list in the debug log: "CONTACTS LIST". */
  name: string;
  list: {limit: () => number; shown: (key?: string) => (state: RootState) => HeldList};
  /** Which list of several a request is about. */
  keyOf?: (request: Request, state: RootState) => string;
  /**
   * The request to the site, and what has to be known before its rows are shown. Of held rows, which are read again, a
   * site may be asked for less.
   */
  read: (range: PageRange, request: Request, isHeld: boolean) => Generator<any, Answer, any>;
};

/** The operations of a paged list's worker. */
export const createPagedList = <Request extends PageRequest, Answer>(options: PagedListOptions<Request, Answer>) => {
  const {name, list, keyOf = () => undefined, read} = options;
  /** Counts the new beginnings of each list: an answer to an older one would spoil it. */
  const beginnings = new Map<string | undefined, number>();

  /** Reads all that is held again, in one request. */
  function* rereadHeld(request = {} as Request) {
    const state = yield* select();
    const key = keyOf(request, state);
    const requestedCount = list.shown(key)(state).ids.length + 1;
    if (requestedCount === 1) return;
    yield* put(options.rereadStarted(request));
    const steps = function* () {
      const beginning = beginnings.get(key);
      const answer = yield* read({offset: 0, limit: requestedCount}, request, true);
      const isLate = beginning !== beginnings.get(key);
      yield* put(isLate ? options.rereadFailed(request) : options.reread(answer, requestedCount, request));
    };
    yield* guarded(`FETCH ${name} SNAPSHOT ERROR`, steps, () => options.rereadFailed(request));
  }

  /** Reads the first page or the next one. */
  function* readPage(request: Request) {
    const state = yield* select();
    const key = keyOf(request, state);
    const held = list.shown(key)(state).ids.length;
    if (request.reset) beginnings.set(key, (beginnings.get(key) ?? 0) + 1);
    const steps = function* () {
      const range = {offset: request.reset ? 0 : held, limit: list.limit()};
      yield* put(options.pageRead(yield* read(range, request, false), request));
      // On the site the list has grown at its front by more than a page: from here the end would never be reached.
      const {ids, isLastPage} = list.shown(key)(yield* select());
      if (!request.reset && !isLastPage && ids.length === held) yield* rereadHeld(request);
    };
    yield* guarded(`FETCH ${name} ERROR`, steps, () => options.pageFailed(request));
  }

  /** After a write. An empty list has nothing to be read again, but may have got its first entry. */
  function* refresh(request = {} as Request) {
    const state = yield* select();
    const isEmpty = list.shown(keyOf(request, state))(state).ids.length === 0;
    yield* isEmpty ? readPage({...request, reset: true}) : rereadHeld(request);
  }

  return {readPage, rereadHeld, refresh};
};

type Announcements = {started: Action; failed: Action};

/**
 * Tells the slice when the steps begin and when they fail. They also count as failed when a newer request has ended them:
 * it may be one for another list, and whoever waits for this one has to hear of the end.
 */
export function* announced(name: string, {started, failed}: Announcements, steps: Steps) {
  // A task of its own, see `trackRequest`.
  yield* call(function* () {
    yield* put(started);
    try {
      yield* guarded(name, steps, () => failed);
    } finally {
      if (yield* cancelled()) yield* put(failed);
    }
  });
}

type PageReaderOptions<Request, Answer> = {
  name: string;
  list: {limit: () => number; shown: (key?: string) => (state: RootState) => HeldList};
  keyOf?: (request: Request) => string;
  read: (range: PageRange, request: Request) => Generator<any, Answer, any>;
  started: (request: Request) => Action;
  pageRead: (answer: Answer, request: Request) => Action;
  failed: (request: Request) => Action;
};

/** The worker's one operation for a list that is never read again whole but from its beginning. */
export const createPageReader = <Request extends PageRequest, Answer>(options: PageReaderOptions<Request, Answer>) => {
  const {name, list, keyOf = () => undefined, read, started, pageRead, failed} = options;

  const readRange = (range: PageRange, request: Request) =>
    announced(`FETCH ${name} ERROR`, {started: started(request), failed: failed(request)}, function* () {
      yield* put(pageRead(yield* read(range, request), request));
    });

  return function* readPage(request: Request) {
    const shown = list.shown(keyOf(request));
    const held = shown(yield* select()).ids.length;
    yield* readRange({offset: request.reset ? 0 : held, limit: list.limit()}, request);
    const {ids, isLastPage, hasFailed} = shown(yield* select());
    if (request.reset || isLastPage || hasFailed || ids.length !== held) return;
    // On the site the list has grown at its front by more than a page: from here the end would never be reached.
    yield* readRange({offset: 0, limit: held + list.limit()}, {...request, reset: true});
  };
};
