import {shallowEqual} from 'react-redux';

import {keyedBy} from '#/core/utils/keyedBy';
import {isRecord, sameId, type AnyRecord, type Id} from '#/core/utils/values';

import {withChoice, type Choice} from './choice';
import {idsOf, withPage, withRefetched, type LoadedList} from './pagedList';
import type {RootState} from './RootState';
import {useAppSelector} from './useAppSelector';

/** The state of a list as `ListScreen` shows it. */
export type ShownList = LoadedList & {isFetching: boolean; hasFailed: boolean};

/** Names of the fields that hold such a value, or a map with such a value for each key. */
type FieldOf<State, Value> = {
  [Name in keyof State]-?: State[Name] extends Value | Record<string, Value> ? Name : never;
}[keyof State];

type ListFields<State> = {
  ids: FieldOf<State, string[]>;
  /** The records by id, unless several lists share them. */
  records?: FieldOf<State, Record<string, AnyRecord>>;
  isLastPage?: FieldOf<State, boolean>;
  isFetching?: FieldOf<State, boolean>;
  isRefetching?: FieldOf<State, boolean>;
  /** Required, since a list that couldn't be fetched would otherwise look like an empty one. */
  hasFailed: FieldOf<State, boolean>;
  /** The choice that the rows were fetched with, as text. */
  readChoice?: FieldOf<State, string>;
};

type ListOptions<State> = {
  limit: () => number;
  idField?: string;
  /** The user's current choice. `readChoice` holds the one that the rows were fetched with. */
  choice?: (state: State, key: string) => Choice;
};

/** Requires `choice` together with `readChoice`: otherwise rows of another filter would be shown as the chosen ones. */
type KeepsChoice<Fields> = Fields extends {readChoice: unknown} ? {choice: unknown} : {choice?: undefined};

/** The list's key as an argument, if the slice holds a map of lists. */
type KeyOf<State, Fields extends ListFields<State>> = State[Fields['ids']] extends string[] ? [] : [key: string];

const EMPTY = {
  ids: [] as string[],
  records: {} as Record<string, AnyRecord>,
  isLastPage: false,
  isFetching: false,
  hasFailed: false,
  isRefetching: false,
  readChoice: '',
};
type Parts = typeof EMPTY;

/** The key of a contact's own list or, without a contact, of the list with everybody's records. */
export const listKey = (contactId?: Id | null): string => (contactId ? String(contactId) : 'all');

/** Selectors and state transitions for a paged list in a slice. `fields` names the slice's fields for its parts. */
export const listIn = <
  Slice extends keyof RootState,
  State extends RootState[Slice] & object,
  const Fields extends ListFields<State>,
>(
  slice: Slice,
  initial: State,
  fields: Fields,
  options: ListOptions<State> & KeepsChoice<Fields>,
) => {
  const {limit, idField = 'id', choice} = options as ListOptions<State>;
  type Key = KeyOf<State, Fields>;
  const names = fields as Partial<Record<keyof Parts, keyof State>>;
  const isKeyed = isRecord(initial[fields.ids]);

  const get = <Part extends keyof Parts>(state: State, part: Part, [key = '']: Key | []): Parts[Part] => {
    const name = names[part];
    const loaded = name && (state[name] as any);
    return (isKeyed ? loaded?.[key] : loaded) ?? EMPTY[part];
  };
  const set = (state: State, changes: Partial<Parts>, [key = '']: Key | []): State => {
    const next: AnyRecord = {...state};
    for (const [part, value] of Object.entries(changes)) {
      const name = names[part as keyof Parts];
      if (name) next[name as string] = isKeyed ? {...(state[name] as object), [key]: value} : value;
    }
    return next as State;
  };

  const of = (state: State, key: Key | []): ShownList => {
    const list = {
      ids: get(state, 'ids', key),
      isLastPage: get(state, 'isLastPage', key),
      isFetching: get(state, 'isFetching', key),
      hasFailed: get(state, 'hasFailed', key),
    };
    return choice ? withChoice(list, choice(state, key[0] ?? ''), get(state, 'readChoice', key)) : list;
  };

  /** Stores fetched rows. `loaded` is the list that results from them. */
  const withRows = (state: State, loaded: LoadedList, rows: readonly AnyRecord[], isNew: boolean, key: Key) =>
    set(
      state,
      {
        ids: loaded.ids,
        isLastPage: loaded.isLastPage,
        records: names.records && {...(!isNew && get(state, 'records', key)), ...keyedBy(rows, idField)},
        // Rows without an id can't be shown, but the list isn't empty either.
        hasFailed: rows.length > 0 && !idsOf(rows, idField).length,
        isRefetching: false,
        readChoice: of(state, key).choice,
      },
      key,
    );

  return {
    limit,
    idField,
    /** Selects the list as `ListScreen` needs it. */
    shown:
      (...key: Key) =>
      (root: RootState): ShownList =>
        of(root[slice] as unknown as State, key),
    // For a page, the first one or the next.
    started: (state: State, ...key: Key) => set(state, {isFetching: true, hasFailed: false}, key),
    failed: (state: State, ...key: Key) => set(state, {isFetching: false, isRefetching: false, hasFailed: true}, key),
    pageFetched: (state: State, rows: readonly AnyRecord[], reset: boolean, ...key: Key) => {
      const {ids, isOutdated} = of(state, key);
      const options = {reset: reset || Boolean(isOutdated), rowCount: rows.length, limit: limit()};
      const page = withPage(ids, idsOf(rows, idField), options);
      return set(withRows(state, page, rows, options.reset, key), {isFetching: false}, key);
    },
    // For all loaded rows, when they are fetched again. If that fails, they stay as they are, without an error.
    refetchStarted: (state: State, ...key: Key) => set(state, {isRefetching: true}, key),
    refetchFailed: (state: State, ...key: Key) => set(state, {isRefetching: false}, key),
    refetched: (state: State, rows: readonly AnyRecord[], requestedCount: number, ...key: Key) => {
      const options = {rowCount: rows.length, requestedCount};
      return withRows(state, withRefetched(of(state, key), idsOf(rows, idField), options), rows, false, key);
    },
    /** Removes a deleted record from the list, or from all lists of a map. */
    without: (state: State, id: Id): State => {
      const others = (ids: string[]) => ids.filter((other) => !sameId(other, id));
      const loaded = state[fields.ids] as string[] | Record<string, string[]>;
      const ids = Array.isArray(loaded)
        ? others(loaded)
        : Object.fromEntries(Object.entries(loaded).map(([key, list]) => [key, others(list)]));
      return {...state, [fields.ids]: ids};
    },
    /** The state to save, without the flags: after a restart no request is running, and more pages may exist. */
    forStorage: (state: State): State => {
      const {ids: _ids, records: _records, readChoice: _choice, ...marks} = names;
      return {...state, ...Object.fromEntries(Object.values(marks).map((name) => [name, initial[name]]))};
    },
  };
};

type AnyList<Key extends unknown[]> = {shown: (...key: Key) => (root: RootState) => ShownList};

/** Returns the props of `ListScreen` for a list: `<ListScreen {...useList(notifications)} … />`. */
export const useList = <Key extends unknown[]>(list: AnyList<Key>, ...key: Key) =>
  useAppSelector(list.shown(...key), shallowEqual);
