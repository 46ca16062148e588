import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {RelationshipsState} from './slice';
import type {Relationship, RelationshipChange, RelationshipTypeOption, RelationshipUpdate, RelationsKey} from './types';

export const {Actions, ActionTypes} = createModuleActions('RELATIONSHIPS', {
  loadSuccess: (data: Partial<RelationshipsState>) => ({data}),

  /** One of a contact's lists: its first page or the next one … */
  fetchUserRelationships: (contactId: Id, reset: boolean, pageKey: RelationsKey) => ({contactId, reset, pageKey}),
  fetchDataSuccess: (list: string, data: Relationship[], reset: boolean) => ({list, data, reset}),
  fetchDataFailure: (list: string) => ({list}),
  /** … and what is held of it, once more. */
  fetchUserRelationshipsSnapshot: (contactId: Id, pageKey: RelationsKey) => ({contactId, pageKey}),
  fetchUserRelationshipsSnapshotStarted: () => ({}),
  fetchUserRelationshipsSnapshotSuccess: (list: string, data: Relationship[], requestedCount: number) => ({
    list,
    data,
    requestedCount,
  }),
  fetchUserRelationshipsSnapshotError: () => ({}),

  /** Reads one for its form. */
  fetchOne: (relationId: Id) => ({relationId, requestKey: `fetchRelationship-${relationId}`}),
  fetchOneSuccess: (data: Relationship) => ({data}),

  /** Reads which types of relationship the contact can have. */
  fetchRelationshipsTypes: (contactId: Id) => ({contactId, requestKey: `relationshipTypes-${contactId}`}),
  fetchTypesSuccess: (contactId: Id, types: RelationshipTypeOption[]) => ({contactId, types}),

  updateRelationshipRequest: (params: RelationshipUpdate) => ({
    params,
    requestKey: params.relationId
      ? `updateRelationship-${params.relationId}`
      : `createRelationship-${params.contactId}`,
  }),
  changeRelationship: (relation: Relationship, change: RelationshipChange) => ({
    relation,
    change,
    requestKey: `changeRelationship-${relation.id}`,
  }),
  /** It is in another list now, or in none. */
  changeRelationshipSuccess: (relationId: Id) => ({relationId}),
});
