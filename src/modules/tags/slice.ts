import {GlobalActionTypes} from '#/core/store/globalActions';
import {idsOf} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';

import {Actions} from './actions';
import type {Tag} from './types';

export type TagsState = {
  /** Selectable top-level tags by id, collected over all reads. */
  allTagsList: Record<string, Tag>;
  fetchAllTagsListInProgress: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    tags: TagsState;
  }
}

export const INITIAL_STATE: TagsState = {allTagsList: {}, fetchAllTagsListInProgress: false};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchAllTagsRequestInProgress, (state) => ({...state, fetchAllTagsListInProgress: true}))
    .addCase(Actions.fetchAllTagsRequestSuccess, (state, {data}) => {
      const allTagsList = {...state.allTagsList};
      for (const tag of data.data) {
        for (const id of idsOf([tag])) allTagsList[id] = {...allTagsList[id], ...tag};
      }
      return {...state, allTagsList, fetchAllTagsListInProgress: false};
    })
    .addCase(Actions.fetchAllTagsRequestFailure, (state) => ({...state, fetchAllTagsListInProgress: false}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE),
);

export const Selectors = {
  rehydration: ({tags}: RootState): TagsState => ({...tags, fetchAllTagsListInProgress: false}),
  allTagsList: ({tags}: RootState) => tags.allTagsList,
};
