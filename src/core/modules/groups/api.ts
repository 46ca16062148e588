import type {RestApi} from '#/core/api/RestApi';

import type {Group} from './types';

/** 0 asks the server for all rows. */
const ALL = 0;

export class GroupsApi {
  constructor(private api: RestApi) {}

  getAllGroupsList() {
    return this.api.getList<Group>('Group', {filters: {is_hidden: '0'}, limit: ALL, sortBy: 'title'});
  }
}
