import {shallowEqual} from 'react-redux';

import {isRecord, sameId, type AnyRecord, type Id} from '#/core/utils/values';

import {idsOf, withPage, withReread} from './pagedList';
import type {RootState} from './RootState';
import {useAppSelector} from './useAppSelector';

/** What `ListScreen` shows of a list. */
export type ShownList = {ids: string[]; isLastPage: boolean; isFetching: boolean; hasFailed: boolean};
type ListField = keyof ShownList | 'isRereading';

/** A field for one list, or a map with a list, a mark … for each key. */
type FieldOf<State, Value> = {
  [Name in keyof State]-?: State[Name] extends Value | Record<string, Value> ? Name : never;
}[keyof State];

type ListFields<State> = {ids: FieldOf<State, string[]>} & {
  [Field in Exclude<ListField, 'ids'>]?: FieldOf<State, boolean>;
};

type ListOptions = {limit: () => number; idField?: string};

const EMPTY = {ids: [] as string[], isLastPage: false, isFetching: false, hasFailed: false, isRereading: false};

/** The transitions of a paged list whose parts stand in a slice under names of their own. */
export const listIn = <Slice extends keyof RootState, State extends RootState[Slice] & object>(
  slice: Slice,
  initial: State,
  fields: ListFields<State>,
  {limit, idField}: ListOptions,
) => {
  const names = fields as Partial<Record<ListField, keyof State>>;
  const get = <Field extends ListField>(state: State, field: Field, key?: string): (typeof EMPTY)[Field] => {
    const held = names[field] && (state[names[field]] as unknown);
    return ((isRecord(held) ? held[key!] : held) ?? EMPTY[field]) as (typeof EMPTY)[Field];
  };
  const set = (state: State, changes: Partial<typeof EMPTY>, key?: string): State => {
    const next: AnyRecord = {...state};
    for (const [field, value] of Object.entries(changes)) {
      const name = names[field as ListField] as string | undefined;
      if (name) next[name] = isRecord(next[name]) ? {...next[name], [key!]: value} : value;
    }
    return next as State;
  };
  const of = (state: State, key?: string): ShownList => ({
    ids: get(state, 'ids', key),
    isLastPage: get(state, 'isLastPage', key),
    isFetching: get(state, 'isFetching', key),
    hasFailed: get(state, 'hasFailed', key),
  });

  return {
    limit,
    /** For selectors: the list as `ListScreen` takes it. */
    shown:
      (key?: string) =>
      (root: RootState): ShownList =>
        of(root[slice] as unknown as State, key),
    started: (state: State, key?: string) => set(state, {isFetching: true, hasFailed: false}, key),
    failed: (state: State, key?: string) => set(state, {isFetching: false, hasFailed: true}, key),
    pageRead: (state: State, rows: readonly AnyRecord[], reset: boolean, key?: string) => {
      const options = {reset, rowCount: rows.length, limit: limit()};
      return set(state, {...withPage(get(state, 'ids', key), idsOf(rows, idField), options), isFetching: false}, key);
    },
    rereadStarted: (state: State, key?: string) => set(state, {isRereading: true}, key),
    rereadFailed: (state: State, key?: string) => set(state, {isRereading: false}, key),
    reread: (state: State, rows: readonly AnyRecord[], requestedCount: number, key?: string) => {
      const list = withReread(of(state, key), idsOf(rows, idField), requestedCount);
      return set(state, {...list, hasFailed: false, isRereading: false}, key);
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
      const marks = Object.entries(names).flatMap(([field, name]) => (field === 'ids' ? [] : [[name, initial[name]]]));
      return {...state, ...Object.fromEntries(marks)};
    },
  };
};

type AnyList = {shown: (key?: string) => (root: RootState) => ShownList};

/** What `ListScreen` needs to know of a list: `<ListScreen {...useList(notifications)} … />`. */
export const useList = (list: AnyList, key?: string) => useAppSelector(list.shown(key), shallowEqual);
