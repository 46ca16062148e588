import {ALL_ROWS, type RestApi} from '#/core/api/RestApi';

import type {Group} from './types';

export class GroupsApi {
  constructor(private api: RestApi) {}

  getAllGroupsList() {
    return this.api.getList<Group>('Group', {filters: {is_hidden: '0'}, limit: ALL_ROWS, sortBy: 'title'});
  }
}
