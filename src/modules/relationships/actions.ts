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

  /** Reads which types of relationship the contact can have. */
  fetchRelationshipsTypes: (contactId: Id) => ({contactId, requestKey: requestKeys.fetchTypes(contactId)}),
  fetchTypesSuccess: (contactId: Id, types: RelationshipTypeOption[]) => ({contactId, types}),

  updateRelationshipRequest: (params: RelationshipUpdate) => ({
    params,
    requestKey: params.relationId
      ? `updateRelationship-${params.relationId}`
      : `createRelationship-${params.contactId}`,
  }),
  /** `contactId` and `pageKey` name the list in which the user changes it. */
  changeRelationship: (relation: Relationship, change: RelationshipChange, contactId: Id, pageKey: RelationsKey) => ({
    relation,
    change,
    contactId,
    pageKey,
    requestKey: requestKeys.changeRelationship(relation.id),
  }),
});

export const requestKeys = {
  fetchTypes: (contactId: Id) => `relationshipTypes-${contactId}`,
  changeRelationship: (id: Id) => `changeRelationship-${id}`,
};
