import {GlobalActionTypes} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {sameId} from '#/core/utils/values';
import type {Petition} from '#/modules/surveys/types';
import type {PollQuestion} from '#/ui-kit/poll/types';

import {Actions} from './actions';
import type {PetitionListKey} from './types';

export type PetitionsState = {
  petitionsNewList: Petition[];
  petitionsCompletedList: Petition[];
  /** Questions of the petition that was opened last, with the answers when it was a signed one. */
  petition: PollQuestion[];
  /** The personal data that it asks for. */
  checkProfile: PollQuestion[];
  fetchPetitionsListInProgress: Record<PetitionListKey, boolean>;
  petitionsListFailed: Record<PetitionListKey, boolean>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    petitions: PetitionsState;
  }
}

const NEITHER = {new: false, completed: false};

const INITIAL_STATE: PetitionsState = {
  petitionsNewList: [],
  petitionsCompletedList: [],
  petition: [],
  checkProfile: [],
  fetchPetitionsListInProgress: NEITHER,
  petitionsListFailed: NEITHER,
};

const withList = (state: PetitionsState, key: PetitionListKey, isFetching: boolean, hasFailed = false) => ({
  ...state,
  fetchPetitionsListInProgress: {...state.fetchPetitionsListInProgress, [key]: isFetching},
  petitionsListFailed: {...state.petitionsListFailed, [key]: hasFailed},
});

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE)
    .addCase(Actions.fetchPetitionsList, (state, {payload}) => withList(state, payload.key, true))
    .addCase(Actions.fetchPetitionsNewListSuccess, (state, {data}) => ({
      ...withList(state, 'new', false),
      petitionsNewList: data,
    }))
    .addCase(Actions.fetchPetitionsCompletedListSuccess, (state, {data}) => ({
      ...withList(state, 'completed', false),
      petitionsCompletedList: data,
    }))
    .addCase(Actions.fetchPetitionsListError, (state, {key}) => withList(state, key, false, true))
    .addCase(Actions.fetchPetitionSuccess, (state, {data}) => ({...state, petition: data}))
    .addCase(Actions.fetchCheckProfileSuccess, (state, {data}) => ({...state, checkProfile: data}))
    // Both lists are read again afterwards, but the connection may have gone by then.
    .addCase(Actions.submitPetitionSuccess, (state, {data: {survey_id}}) => {
      const isSigned = ({id}: Petition) => sameId(id, survey_id);
      return {
        ...state,
        petitionsNewList: state.petitionsNewList.filter((petition) => !isSigned(petition)),
        petitionsCompletedList: [...state.petitionsCompletedList, ...state.petitionsNewList.filter(isSigned)],
      };
    }),
);

export const Selectors = {
  rehydration: ({petitions}: RootState): PetitionsState => ({
    ...petitions,
    fetchPetitionsListInProgress: NEITHER,
    petitionsListFailed: NEITHER,
  }),
  petitionsNewList: ({petitions}: RootState) => petitions.petitionsNewList,
  petitionsCompletedList: ({petitions}: RootState) => petitions.petitionsCompletedList,
};
