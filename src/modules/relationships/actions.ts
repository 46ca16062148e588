import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {RelationshipsState} from './slice';
import type {Relationship, RelationshipChange, RelationshipTypeOption, RelationshipUpdate, RelationsKey} from './types';

export const {Actions, ActionTypes} = createModuleActions('RELATIONSHIPS', {
  loadSuccess: (data: Partial<RelationshipsState>) => ({data}),

  /** Fetches the first page of one of a contact's lists (`reset`), or the next one. */
  fetchUserRelationships: (contactId: Id, reset: boolean, pageKey: RelationsKey) => ({contactId, reset, pageKey}),
  fetchDataSuccess: (list: string, data: Relationship[], reset: boolean) => ({list, data, reset}),
  fetchDataFailure: (list: string) => ({list}),
  /** Re-fetches the loaded rows of the list. */
  fetchUserRelationshipsSnapshot: (contactId: Id, pageKey: RelationsKey) => ({contactId, pageKey}),
  fetchUserRelationshipsSnapshotStarted: () => ({}),
  fetchUserRelationshipsSnapshotSuccess: (list: string, data: Relationship[], requestedCount: number) => ({
    list,
    data,
    requestedCount,
  }),
  fetchUserRelationshipsSnapshotError: () => ({}),

  /** Fetches a relationship for its form. */
  fetchOne: (relationId: Id) => ({relationId, requestKey: `fetchRelationship-${relationId}`}),
  fetchOneSuccess: (data: Relationship) => ({data}),

  /** Fetches the types of relationship that the contact can have. */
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
  /** Removes the relationship from its list: it was deleted, or belongs in another list now. */
  changeRelationshipSuccess: (relationId: Id) => ({relationId}),
});
