import {call, put, race, select, take} from 'typed-redux-saga/macro';

import type {AnyRecord} from '#/core/utils/values';

import {guarded} from './moduleSaga';
import type {RootState} from './RootState';

/**
 * A list that a site hands out page by page. The slice holds the ids in the site's order, with the records in a map
 * beside them; the next page starts behind as many rows as are held. After an absence the whole held part is read
 * again in one request.
 *
 * The first half of this file is for the slice, the second for the worker.
 */
export type HeldList = {ids: string[]; isLastPage: boolean};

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

export type PageRange = {offset: number; limit: number};

type PagedListOptions<Row> = {
  /** Names the list in the debug log: "CONTACTS LIST". */
  name: string;
  /** Type of the action that asks for a page; its `reset` asks for the first one. */
  requestType: string;
  pageLimit: () => number;
  heldIds: (state: RootState) => readonly unknown[];
  /** The request, with the filter and order that hold at that moment. */
  read: (state: RootState, range: PageRange) => Promise<Row[]>;
  pageRead: (rows: Row[], reset: boolean) => {type: string};
  pageFailed: () => {type: string};
  rereadStarted: () => {type: string};
  reread: (rows: Row[], requestedCount: number) => {type: string};
  rereadFailed: () => {type: string};
};

/** The two operations of a paged list's worker. */
export const createPagedList = <Row>(list: PagedListOptions<Row>) => {
  /** Reads all that is held again, in one request. */
  function* rereadHeld() {
    const state = yield* select();
    const requestedCount = list.heldIds(state).length + 1;
    if (requestedCount === 1) return;
    yield* put(list.rereadStarted());
    const reread = function* () {
      const {rows} = yield* race({
        rows: call(() => list.read(state, {offset: 0, limit: requestedCount})),
        // The list begins anew, perhaps with another filter: an answer for the former one would spoil it.
        beginsAnew: take(({type, reset}: AnyRecord) => type === list.requestType && reset),
      });
      yield* put(rows ? list.reread(rows, requestedCount) : list.rereadFailed());
    };
    yield* guarded(`FETCH ${list.name} SNAPSHOT ERROR`, reread, list.rereadFailed);
  }

  /** Reads the first page or the next one. */
  function* readPage({reset}: {reset?: boolean}) {
    const state = yield* select();
    const heldCount = list.heldIds(state).length;
    const limit = list.pageLimit();
    const read = function* () {
      const rows = yield* call(() => list.read(state, {offset: reset ? 0 : heldCount, limit}));
      yield* put(list.pageRead(rows, Boolean(reset)));
      // On the site the list has grown at its front by more than a page: from here the end would never be reached.
      const gainedNothing = list.heldIds(yield* select()).length === heldCount;
      if (!reset && rows.length >= limit && gainedNothing) yield* rereadHeld();
    };
    yield* guarded(`FETCH ${list.name} ERROR`, read, list.pageFailed);
  }

  return {readPage, rereadHeld};
};
