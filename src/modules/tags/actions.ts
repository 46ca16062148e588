import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {TagsState} from './slice';
import type {Tag, TagStructure} from './types';

export const {Actions, ActionTypes} = createModuleActions('TAGS', {
  loadSuccess: (data: Partial<TagsState>) => ({data}),

  /** Reads the tags of the site, and which of them the contact has. */
  getTagsByContact: (contactId: Id) => ({contactId, requestKey: `getTags-${contactId}`}),
  fetchTagsByContactSuccess: (contactId: Id, tags: TagStructure) => ({contactId, tags}),
  /** Gives the contact a tag, or takes it away. */
  updateTag: (contactId: Id, tagId: Id, isChecked: boolean) => ({
    contactId,
    tagId,
    isChecked,
    requestKey: `updateTag-${contactId}-${tagId}`,
  }),
  updateTagSuccess: (contactId: Id, tagId: Id, isChecked: boolean) => ({contactId, tagId, isChecked}),

  /** Reads the site's top-level tags, for filters. */
  fetchAllTagsRequest: () => ({requestKey: 'fetchAllTags'}),
  fetchAllTagsRequestSuccess: (data: Tag[]) => ({data}),
});
