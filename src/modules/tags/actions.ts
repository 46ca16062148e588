import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {TagsState} from './slice';
import type {Tag, TagStructure} from './types';

export const {Actions, ActionTypes} = createModuleActions('TAGS', {
  loadSuccess: (data: Partial<TagsState>) => ({data}),

  /** Fetches the site's tags, and which of them the contact has. */
  getTagsByContact: (contactId: Id) => ({contactId, requestKey: `getTags-${contactId}`}),
  fetchTagsByContactSuccess: (contactId: Id, tags: TagStructure) => ({contactId, tags}),
  /** Adds a tag to the contact, or removes it. */
  updateTag: (contactId: Id, tagId: Id, isChecked: boolean) => ({
    contactId,
    tagId,
    isChecked,
    requestKey: `updateTag-${contactId}-${tagId}`,
  }),
  updateTagSuccess: (contactId: Id, tagId: Id, isChecked: boolean) => ({contactId, tagId, isChecked}),

  /** Fetches the site's top-level tags, for filters. */
  fetchAllTagsRequest: () => ({requestKey: 'fetchAllTags'}),
  fetchAllTagsRequestSuccess: (data: Tag[]) => ({data}),
});
