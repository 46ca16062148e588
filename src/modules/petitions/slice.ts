import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {sameId, type Id} from '#/core/utils/values';
import type {Petition} from '#/modules/surveys/types';

import {Actions} from './actions';
import {NO_PETITION, type PetitionPagesState} from './petitionPages';

export type PetitionsState = PetitionPagesState & {
  petitionsNewList: Petition[];
  petitionsCompletedList: Petition[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    petitions: PetitionsState;
  }
}

const INITIAL_STATE: PetitionsState = {
  petitionsNewList: [],
  petitionsCompletedList: [],
  ...NO_PETITION,
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchPetitionsNewListSuccess, (state, {data}) => ({...state, petitionsNewList: data}))
    .addCase(Actions.fetchPetitionsCompletedListSuccess, (state, {data}) => ({...state, petitionsCompletedList: data}))
    .addCase(Actions.fetchPetitionSuccess, (state, {data, readBy}) => ({
      ...state,
      petition: data,
      petitionReadBy: readBy,
    }))
    .addCase(Actions.fetchCheckProfileSuccess, (state, {data, readBy}) => ({
      ...state,
      checkProfile: data,
      checkProfileReadBy: readBy,
    }))
    // Moves the petition at once. Both lists are also fetched again afterwards, but that may fail.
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
  rehydration: ({petitions}: RootState): PetitionsState => petitions,
  petitionsNewList: ({petitions}: RootState) => petitions.petitionsNewList,
  petitionsCompletedList: ({petitions}: RootState) => petitions.petitionsCompletedList,
  isSigned:
    (petitionId: Id) =>
    ({petitions}: RootState): boolean =>
      petitions.petitionsCompletedList.some(({id}) => sameId(id, petitionId)),
};
