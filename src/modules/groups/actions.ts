import {createModuleActions} from '#/core/store/moduleActions';

import type {GroupsState} from './slice';
import type {Group} from './types';

export const {Actions, ActionTypes} = createModuleActions('GROUPS', {
  loadSuccess: (data: Partial<GroupsState>) => ({data}),
  /** Reads all groups of the site, for filters. */
  fetchAllGroupsRequest: () => ({}),
  fetchAllGroupsRequestInProgress: () => ({}),
  fetchAllGroupsRequestSuccess: (data: {data: Group[]; reset: boolean}) => ({data}),
  fetchAllGroupsRequestFailure: () => ({}),
});
