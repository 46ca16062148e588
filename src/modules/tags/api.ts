import type {RestApi} from '#/core/api/RestApi';

import type {Tag} from './types';

export class TagsApi {
  constructor(private api: RestApi) {}

  getAllTagsList() {
    return this.api.getList<Tag>('Tag', {filters: {parent_id: {'IS NULL': 1}, is_selectable: 1}});
  }
}
