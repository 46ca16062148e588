import {shallowEqual} from 'react-redux';

import {keyedBy} from '#/core/utils/keyedBy';
import {isRecord, sameId, type AnyRecord, type Id} from '#/core/utils/values';

import {idsOf, withPage, withReread} from './pagedList';
import type {RootState} from './RootState';
import {useAppSelector} from './useAppSelector';

type ListParts = {ids: string[]; isLastPage: boolean; isFetching: boolean; hasFailed: boolean};
type ListField = keyof ListParts | 'records' | 'isRereading' | 'readChoice';

/** What `ListScreen` shows of a list. */
export type ShownList = ListParts & {
  /** What the user has chosen to see in it. */
  choice?: string;
  /** It was read with another choice, which it shares with other lists, say. */
  isOutdated?: boolean;
};

/** A field for one list, or a map with a list, a mark … for each key. */
type FieldOf<State, Value> = {
  [Name in keyof State]-?: State[Name] extends Value | Record<string, Value> ? Name : never;
}[keyof State];

type NameOfRecords<State> = {
  [Name in keyof State]-?: State[Name] extends Record<string, Record<string, AnyRecord>> ? Name : never;
}[keyof State];

type ListFields<State> = {
  ids: FieldOf<State, string[]>;
  /** Where each list has its rows to itself: by its key, then by their ids. */
  records?: NameOfRecords<State>;
  isLastPage?: FieldOf<State, boolean>;
  isFetching?: FieldOf<State, boolean>;
  isRereading?: FieldOf<State, boolean>;
  /** Without it an empty list that couldn't be read would pass for one without rows. */
  hasFailed: FieldOf<State, boolean>;
  readChoice?: FieldOf<State, string>;
};

type ListOptions<State> = {
  limit: () => number;
  idField?: string;
  /** What the site is asked for, filter and order, as a text. The slice keeps under `readChoice` what a list was read with. */
  choice?: (state: State, key: string) => string;
};

/** Which of the lists it is about, where there is one for each key. */
type KeyOf<State, Fields extends ListFields<State>> = State[Fields['ids']] extends string[] ? [] : [key: string];

const EMPTY = {
  ids: [] as string[],
  records: {} as Record<string, AnyRecord>,
  isLastPage: false,
  isFetching: false,
  hasFailed: false,
  isRereading: false,
  readChoice: '',
};

/** Rows without any id can't be shown. There are some, though: the list isn't empty. */
const isUnreadable = (rows: readonly AnyRecord[], ids: string[]) => rows.length > 0 && !ids.length;

/** Key of a contact's own list or, without one, of the list with everybody's records. */
export const listKey = (contactId?: Id | null): string => (contactId ? String(contactId) : 'all');

/** The transitions of a paged list whose parts stand in a slice under names of their own. */
export const listIn = <
  Slice extends keyof RootState,
  State extends RootState[Slice] & object,
  const Fields extends ListFields<State>,
>(
  slice: Slice,
  initial: State,
  fields: Fields,
  {limit, idField, choice}: ListOptions<State>,
) => {
  type Key = KeyOf<State, Fields>;
  const names = fields as Partial<Record<ListField, keyof State>>;
  /** What stands in a map begins as one. An older version of the app may have stored it otherwise. */
  const isMap = (name: keyof State) => isRecord(initial[name]);

  const get = <Field extends ListField>(state: State, field: Field, [key = '']: Key | []): (typeof EMPTY)[Field] => {
    const name = names[field];
    const held = name && (state[name] as any);
    return (name && isMap(name) ? held?.[key] : held) ?? EMPTY[field];
  };
  const set = (state: State, changes: Partial<typeof EMPTY>, [key = '']: Key | []): State => {
    const next: AnyRecord = {...state};
    for (const [field, value] of Object.entries(changes)) {
      const name = names[field as ListField];
      if (name) next[name as string] = isMap(name) ? {...(state[name] as object), [key]: value} : value;
    }
    return next as State;
  };
  const of = (state: State, key: Key | []): ShownList => {
    const chosen = choice?.(state, key[0] ?? '');
    const readChoice = get(state, 'readChoice', key);
    return {
      ids: get(state, 'ids', key),
      isLastPage: get(state, 'isLastPage', key),
      isFetching: get(state, 'isFetching', key),
      hasFailed: get(state, 'hasFailed', key),
      choice: chosen,
      // What nobody has asked for yet is read when it is opened.
      isOutdated: readChoice !== '' && readChoice !== chosen,
    };
  };

  return {
    limit,
    /** For selectors: the list as `ListScreen` takes it. */
    shown:
      (...key: Key) =>
      (root: RootState): ShownList =>
        of(root[slice] as unknown as State, key),
    /** The first page is asked for: from now on the list belongs to what is chosen now. */
    begun: (state: State, ...key: Key) => {
      const chosen = choice?.(state, key[0] ?? '');
      const before = get(state, 'readChoice', key);
      // Nobody must take the rows of another filter for what was asked for.
      return set(state, {readChoice: chosen, ...(before !== '' && before !== chosen && {ids: []})}, key);
    },
    started: (state: State, ...key: Key) => set(state, {isFetching: true, hasFailed: false}, key),
    failed: (state: State, ...key: Key) => set(state, {isFetching: false, isRereading: false, hasFailed: true}, key),
    pageRead: (state: State, rows: readonly AnyRecord[], reset: boolean, ...key: Key) => {
      const options = {reset, rowCount: rows.length, limit: limit()};
      const ids = idsOf(rows, idField);
      const page = withPage(get(state, 'ids', key), ids, options);
      const records = {...(!reset && get(state, 'records', key)), ...(names.records && keyedBy(rows, idField ?? 'id'))};
      const hasFailed = isUnreadable(rows, ids);
      // A new beginning takes the place of what was being read again.
      return set(state, {...page, records, hasFailed, isFetching: false, ...(reset && {isRereading: false})}, key);
    },
    rereadStarted: (state: State, ...key: Key) => set(state, {isRereading: true}, key),
    rereadFailed: (state: State, ...key: Key) => set(state, {isRereading: false}, key),
    reread: (state: State, rows: readonly AnyRecord[], requestedCount: number, ...key: Key) => {
      const ids = idsOf(rows, idField);
      const list = withReread(of(state, key), ids, {rowCount: rows.length, requestedCount});
      return set(state, {...list, hasFailed: isUnreadable(rows, ids), isRereading: false}, key);
    },
    /** When a record is gone: takes it out of the list, or out of all lists of a map. */
    without: (state: State, id: Id): State => {
      const others = (ids: string[]) => ids.filter((other) => !sameId(other, id));
      const held = state[fields.ids] as string[] | Record<string, string[]>;
      const ids = Array.isArray(held)
        ? others(held)
        : Object.fromEntries(Object.entries(held).map(([key, list]) => [key, others(list)]));
      return {...state, [fields.ids]: ids};
    },
    /** Of something that is over. */
    emptied: (state: State, ...key: Key) => set(state, EMPTY, key),
    /** For saving: no request outlives the app, and after a restart there may be further pages. */
    atRest: (state: State): State => {
      const {ids: _ids, records: _records, ...marks} = names;
      return {...state, ...Object.fromEntries(Object.values(marks).map((name) => [name, initial[name]]))};
    },
  };
};

type AnyList<Key extends unknown[]> = {shown: (...key: Key) => (root: RootState) => ShownList};

/** What `ListScreen` needs to know of a list: `<ListScreen {...useList(notifications)} … />`. */
export const useList = <Key extends unknown[]>(list: AnyList<Key>, ...key: Key) =>
  useAppSelector(list.shown(...key), shallowEqual);
