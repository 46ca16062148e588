import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {keyedBy} from '#/core/utils/keyedBy';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {Relationship, RelationshipTypeOption, RelationsKey} from './types';

export type RelationshipsState = {
  /** Each contact's four lists, keyed by `listOf`. */
  relationIds: Record<string, string[]>;
  lastPageLoaded: Record<string, boolean>;
  fetchInProgress: Record<string, boolean>;
  hasFailed: Record<string, boolean>;
  relationsById: Record<string, Relationship>;
  relationshipsTypesByContactId: Record<string, RelationshipTypeOption[]>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    relationships: RelationshipsState;
  }
}

export const INITIAL_STATE: RelationshipsState = {
  relationIds: {},
  lastPageLoaded: {},
  fetchInProgress: {},
  hasFailed: {},
  relationsById: {},
  relationshipsTypesByContactId: {},
};

/** Returns the key of one of a contact's lists. */
export const listOf = (contactId: Id, pageKey: RelationsKey) => `${pageKey}-${contactId}`;

export const relations = listIn(
  'relationships',
  INITIAL_STATE,
  {ids: 'relationIds', isLastPage: 'lastPageLoaded', isFetching: 'fetchInProgress', hasFailed: 'hasFailed'},
  {limit: () => 20},
);

const withRows = (state: RelationshipsState, rows: Relationship[]): RelationshipsState => ({
  ...state,
  relationsById: {...state.relationsById, ...keyedBy(rows, 'id')},
});

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchUserRelationships, (state, {contactId, pageKey}) =>
      relations.started(state, listOf(contactId, pageKey)),
    )
    .addCase(Actions.fetchDataSuccess, (state, {list, data, reset}) =>
      relations.pageFetched(withRows(state, data), data, reset, list),
    )
    .addCase(Actions.fetchDataFailure, (state, {list}) => relations.failed(state, list))
    .addCase(Actions.fetchUserRelationshipsSnapshotSuccess, (state, {list, data, requestedCount}) =>
      relations.refetched(withRows(state, data), data, requestedCount, list),
    )
    .addCase(Actions.fetchOneSuccess, (state, {data}) => withRows(state, [data]))
    .addCase(Actions.changeRelationshipSuccess, (state, {relationId}) => relations.without(state, relationId))
    .addCase(Actions.fetchTypesSuccess, (state, {contactId, types}) => ({
      ...state,
      relationshipsTypesByContactId: {...state.relationshipsTypesByContactId, [contactId]: types},
    })),
);

const NO_TYPES: RelationshipTypeOption[] = [];

export const Selectors = {
  rehydration: ({relationships}: RootState) => relations.forStorage(relationships),
  relation:
    (id: Id | undefined) =>
    ({relationships}: RootState): Relationship | undefined =>
      relationships.relationsById[id ?? ''],
  typesOf:
    (contactId: Id) =>
    ({relationships}: RootState) =>
      relationships.relationshipsTypesByContactId[contactId] ?? NO_TYPES,
};
