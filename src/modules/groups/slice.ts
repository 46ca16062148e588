import {GlobalActionTypes} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';

import {Actions} from './actions';
import type {Group} from './types';

export type GroupsState = {
  /** All visible groups of the site, by title. */
  allAvailableGroups: Group[];
  fetchAllGroupsRequestInProgress: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    groups: GroupsState;
  }
}

export const INITIAL_STATE: GroupsState = {allAvailableGroups: [], fetchAllGroupsRequestInProgress: false};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchAllGroupsRequestInProgress, (state) => ({...state, fetchAllGroupsRequestInProgress: true}))
    .addCase(Actions.fetchAllGroupsRequestSuccess, (state, {data}) => ({
      ...state,
      allAvailableGroups: data.data,
      fetchAllGroupsRequestInProgress: false,
    }))
    .addCase(Actions.fetchAllGroupsRequestFailure, (state) => ({...state, fetchAllGroupsRequestInProgress: false}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE),
);

export const Selectors = {
  rehydration: ({groups}: RootState): GroupsState => ({...groups, fetchAllGroupsRequestInProgress: false}),
  allAvailableGroups: ({groups}: RootState) => groups.allAvailableGroups,
};
