import {ensureDeleted} from '#/core/api/lostResponses';
import {ALL_CHOICES, type RestApi} from '#/core/api/RestApi';
import {sameId, type Id} from '#/core/utils/values';

import {isGiven, selectableTags} from './tagItems';
import type {Tag, TagStructure} from './types';

export class TagsApi {
  constructor(private api: RestApi) {}

  async getTagsByContact(contactId: Id) {
    const filters = {entity: 'Contacts', entity_id: contactId};
    const [tags] = await this.api.getList<TagStructure>('FernhopTagStructure', {filters});
    if (!tags) throw new Error('The site named no tags');
    return tags;
  }

  unselectTag(contactId: Id, tagId: Id) {
    return ensureDeleted(
      () => this.api.delete('EntityTag', {fields: {contact_id: contactId, tag_id: tagId}}),
      async () => {
        const sections = Object.values(await this.getTagsByContact(contactId));
        return selectableTags(sections.flat()).some((tag) => sameId(tag.id, tagId) && isGiven(tag));
      },
    );
  }

  selectTag(contactId: Id, tagId: Id) {
    return this.api.post('EntityTag', {fields: {contact_id: contactId, tag_id: tagId}});
  }

  getAllTagsList() {
    return this.api.getList<Tag>('Tag', {filters: {parent_id: {'IS NULL': 1}, is_selectable: 1}, ...ALL_CHOICES});
  }
}
