import {shallowEqual} from 'react-redux';

import {keyedBy} from '#/core/utils/keyedBy';
import {isRecord, sameId, type AnyRecord, type Id} from '#/core/utils/values';

import {withChoice, type Choice} from './choice';
import {idsOf, withPage, withReread, type HeldList} from './pagedList';
import type {RootState} from './RootState';
import {useAppSelector} from './useAppSelector';

/** What `ListScreen` shows of a list. */
export type ShownList = HeldList & {isFetching: boolean; hasFailed: boolean};

/** A field for one list, or a map with a list, a mark … for each key. */
type FieldOf<State, Value> = {
  [Name in keyof State]-?: State[Name] extends Value | Record<string, Value> ? Name : never;
}[keyof State];

type ListFields<State> = {
  ids: FieldOf<State, string[]>;
  /** The rows by their ids, unless other lists share them. */
  records?: FieldOf<State, Record<string, AnyRecord>>;
  isLastPage?: FieldOf<State, boolean>;
  isFetching?: FieldOf<State, boolean>;
  isRereading?: FieldOf<State, boolean>;
  /** Without it an empty list that couldn't be read would pass for one without rows. */
  hasFailed: FieldOf<State, boolean>;
  /** The choice with which the list was read, as a text. */
  readChoice?: FieldOf<State, string>;
};

type ListOptions<State> = {
  limit: () => number;
  idField?: string;
  /** What users have chosen to see, kept with the rows under `readChoice`. */
  choice?: (state: State, key: string) => Choice;
};

/** Without that field rows of another filter would pass for those of the chosen one. */
type KeepsChoice<Fields> = Fields extends {readChoice: unknown} ? {choice: unknown} : {choice?: undefined};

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
type Parts = typeof EMPTY;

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
  options: ListOptions<State> & KeepsChoice<Fields>,
) => {
  const {limit, idField = 'id', choice} = options as ListOptions<State>;
  type Key = KeyOf<State, Fields>;
  const names = fields as Partial<Record<keyof Parts, keyof State>>;
  const isKeyed = isRecord(initial[fields.ids]);

  const get = <Part extends keyof Parts>(state: State, part: Part, [key = '']: Key | []): Parts[Part] => {
    const name = names[part];
    const held = name && (state[name] as any);
    return (isKeyed ? held?.[key] : held) ?? EMPTY[part];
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

  /** Takes rows that came, which make the list `held`. */
  const withRows = (state: State, held: HeldList, rows: readonly AnyRecord[], isNew: boolean, key: Key) =>
    set(
      state,
      {
        ids: held.ids,
        isLastPage: held.isLastPage,
        records: names.records && {...(!isNew && get(state, 'records', key)), ...keyedBy(rows, idField)},
        // Rows without any id can't be shown. There are some, though: the list isn't empty.
        hasFailed: rows.length > 0 && !idsOf(rows, idField).length,
        isRereading: false,
        readChoice: of(state, key).choice,
      },
      key,
    );

  return {
    limit,
    /** For selectors: the list as `ListScreen` takes it. */
    shown:
      (...key: Key) =>
      (root: RootState): ShownList =>
        of(root[slice] as unknown as State, key),
    started: (state: State, ...key: Key) => set(state, {isFetching: true, hasFailed: false}, key),
    failed: (state: State, ...key: Key) => set(state, {isFetching: false, isRereading: false, hasFailed: true}, key),
    pageRead: (state: State, rows: readonly AnyRecord[], reset: boolean, ...key: Key) => {
      const {ids, isOutdated} = of(state, key);
      const options = {reset: reset || Boolean(isOutdated), rowCount: rows.length, limit: limit()};
      const page = withPage(ids, idsOf(rows, idField), options);
      return set(withRows(state, page, rows, options.reset, key), {isFetching: false}, key);
    },
    rereadStarted: (state: State, ...key: Key) => set(state, {isRereading: true}, key),
    rereadFailed: (state: State, ...key: Key) => set(state, {isRereading: false}, key),
    reread: (state: State, rows: readonly AnyRecord[], requestedCount: number, ...key: Key) => {
      const options = {rowCount: rows.length, requestedCount};
      return withRows(state, withReread(of(state, key), idsOf(rows, idField), options), rows, false, key);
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
    /** For saving: no request outlives the app, and after a restart there may be further pages. */
    atRest: (state: State): State => {
      const {ids: _ids, records: _records, readChoice: _choice, ...marks} = names;
      return {...state, ...Object.fromEntries(Object.values(marks).map((name) => [name, initial[name]]))};
    },
  };
};

type AnyList<Key extends unknown[]> = {shown: (...key: Key) => (root: RootState) => ShownList};

/** What `ListScreen` needs to know of a list: `<ListScreen {...useList(notifications)} … />`. */
export const useList = <Key extends unknown[]>(list: AnyList<Key>, ...key: Key) =>
  useAppSelector(list.shown(...key), shallowEqual);
