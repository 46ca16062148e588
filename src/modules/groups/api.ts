import {ensureDeleted, getNewest} from '#/core/api/lostResponses';
import {ALL_CHOICES, ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import {sameId, type Id} from '#/core/utils/values';

import type {Group, GroupContact, GroupListKey} from './types';

const LIST_FILTERS: Record<GroupListKey, object> = {
  actual: {status: 'Added'},
  past: {status: 'Removed'},
  smart: {smart_group: '1'},
};

export class GroupsApi {
  constructor(private api: RestApi) {}

  getGroupsList(contactId: Id, listKey: GroupListKey) {
    return this.api.getList<GroupContact>('GroupContact', {
      fields: ['id', 'title', 'in_date', 'group_contact_status'],
      filters: {is_hidden: '0', contact_id: contactId, ...LIST_FILTERS[listKey]},
      limit: ALL_ROWS,
      sortBy: 'id',
      sortAsc: false,
    });
  }

  /** All groups that the contact isn't in: the search by name only covers those that were fetched. */
  getAvailableGroups(contactId: Id) {
    const filters = {contact_id: contactId, is_hidden: '0'};
    return this.api.getList<Group>('FernhopAvailableContactGroup', {filters, ...ALL_CHOICES});
  }

  getAllGroupsList() {
    return this.api.getList<Group>('Group', {filters: {is_hidden: '0'}, ...ALL_CHOICES, sortBy: 'title'});
  }

  /** Puts a contact into groups. */
  addToGroups(contactId: Id, groupIds: Id[]) {
    return this.api.post('GroupContact', {fields: {group_id: groupIds, contact_id: contactId}});
  }

  setStatus(contactId: Id, groupId: Id, status: 'Added' | 'Removed') {
    return this.api.post('GroupContact', {fields: {group_id: groupId, contact_id: contactId, status}});
  }

  deleteGroup(contactId: Id, id: Id) {
    return ensureDeleted(
      () => this.api.delete('FernhopContactGroup', {fields: {id}}),
      async () => {
        const find = (listKey: GroupListKey) =>
          getNewest<GroupContact>(this.api, 'GroupContact', {
            fields: ['id'],
            filters: {contact_id: contactId, ...LIST_FILTERS[listKey]},
            limit: ALL_ROWS,
          });
        const stored = [...(await find('actual')), ...(await find('past'))];
        return stored.some((group) => sameId(group.id, id));
      },
    );
  }
}
