import {GlobalActionTypes} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';

import {Actions} from './actions';

export type MembershipsState = {
  /** Address of the site's page on which a membership is renewed. */
  renewalContributionPageUrl: string;
};

declare module '#/core/store/RootState' {
  interface RootState {
    memberships: MembershipsState;
  }
}

export const INITIAL_STATE: MembershipsState = {renewalContributionPageUrl: ''};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchRenewalContributionPageUrl, (state, {data}) => ({...state, renewalContributionPageUrl: data}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE),
);

export const Selectors = {
  rehydration: ({memberships}: RootState) => memberships,
};
