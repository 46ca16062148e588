import type {AnyRecord, Id} from '#/core/utils/values';

import type {KeyedList, ShownList} from './listIn';
import {idsOf} from './pagedList';
import type {RootState} from './RootState';

/** Key of a contact's own list or, without one, of the list with everybody's records. */
export const listKey = (contactId?: Id | null): string => (contactId ? String(contactId) : 'all');

/** Requests that run for each list: for its rows, and for what is told above them. */
type Counted = {requestsInProgress: Record<string, number>};

type NameOfRecords<State> = {
  [Name in keyof State]-?: State[Name] extends Record<string, Record<string, AnyRecord>> ? Name : never;
}[keyof State];

/**
 * Lists of one kind: each contact's own, and that of all, each under its `listKey`. Adds to `listIn` the rows by id,
 * which stand in the slice under the name `records`, and counts the requests.
 */
export const listsByContact = <Slice extends keyof RootState, State extends RootState[Slice] & Counted>(
  slice: Slice,
  list: KeyedList<State>,
  records: NameOfRecords<State>,
) => {
  const count = (state: State, key: string, change: number): State => {
    const running = Math.max(0, (state.requestsInProgress[key] ?? 0) + change);
    return {...state, requestsInProgress: {...state.requestsInProgress, [key]: running}};
  };

  return {
    limit: list.limit,
    begun: list.begun,
    shown:
      (key = listKey()) =>
      (root: RootState): ShownList => {
        const {requestsInProgress} = root[slice] as unknown as Counted;
        return {...list.shown(key)(root), isFetching: (requestsInProgress[key] ?? 0) > 0};
      },
    started: (state: State, key: string) => count(list.started(state, key), key, 1),
    /** Of a request for something else than rows. */
    ended: (state: State, key: string) => count(state, key, -1),
    pageRead: (state: State, rows: readonly AnyRecord[], reset: boolean, key: string): State => {
      const all = state[records] as Record<string, AnyRecord>;
      const added = Object.fromEntries(rows.flatMap((row) => idsOf([row]).map((id) => [id, row])));
      const held = {...all, [key]: reset ? added : {...all[key], ...added}};
      return count({...list.pageRead(state, rows, reset, key), [records]: held}, key, -1);
    },
    pageFailed: (state: State, key: string) => count(list.failed(state, key), key, -1),
    atRest: (state: State): State => ({...list.atRest(state), requestsInProgress: {}}),
  };
};
