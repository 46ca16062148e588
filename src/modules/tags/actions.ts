import {createModuleActions} from '#/core/store/moduleActions';

import type {TagsState} from './slice';
import type {Tag} from './types';

export const {Actions, ActionTypes} = createModuleActions('TAGS', {
  loadSuccess: (data: Partial<TagsState>) => ({data}),
  /** Reads the site's top-level tags, for filters. */
  fetchAllTagsRequest: () => ({}),
  fetchAllTagsRequestInProgress: () => ({}),
  fetchAllTagsRequestSuccess: (data: {data: Tag[]; reset: boolean}) => ({data}),
  fetchAllTagsRequestFailure: () => ({}),
});
