import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {GroupsState} from './slice';
import type {Group, GroupChange, GroupContact, GroupListKey} from './types';

export const {Actions, ActionTypes} = createModuleActions('GROUPS', {
  loadSuccess: (data: Partial<GroupsState>) => ({data}),

  /** Fetches one of a contact's lists. */
  fetchGroups: (contactId: Id, listKey: GroupListKey) => ({
    contactId,
    listKey,
    requestKey: `groups-${listKey}-${contactId}`,
  }),
  fetchGroupsSuccess: (contactId: Id, listKey: GroupListKey, groups: GroupContact[]) => ({contactId, listKey, groups}),
  changeGroup: (contactId: Id, group: GroupContact, change: GroupChange) => ({
    contactId,
    group,
    change,
    requestKey: `changeGroup-${group.id}`,
  }),
  changeGroupSuccess: (contactId: Id, group: GroupContact) => ({contactId, group}),

  /** Fetches the groups that a contact isn't in. */
  fetchAvailableGroups: (contactId: Id) => ({contactId, requestKey: `availableGroups-${contactId}`}),
  fetchAvailableGroupsSuccess: (contactId: Id, groups: Group[]) => ({contactId, groups}),
  addCheckedGroups: (contactId: Id, groupIds: Id[]) => ({
    contactId,
    groupIds,
    requestKey: `addGroups-${contactId}`,
  }),

  /** Fetches all groups of the site, for filters. */
  fetchAllGroupsRequest: () => ({requestKey: 'fetchAllGroups'}),
  fetchAllGroupsRequestSuccess: (groups: Group[]) => ({groups}),
});
