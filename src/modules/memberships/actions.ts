import {createModuleActions} from '#/core/store/moduleActions';

import type {MembershipsState} from './slice';

export const {Actions, ActionTypes} = createModuleActions('MEMBERSHIPS', {
  loadSuccess: (data: Partial<MembershipsState>) => ({data}),
  fetchRenewalContributionPageUrl: (data: string) => ({data}),
});
