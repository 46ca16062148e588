/*
 * Holds the site's petitions, the signatures made on this phone and the petition page being shown.
 * The lists of new and completed petitions aren't stored but worked out from the first two by id,
 * so a signature moves a petition between them without another fetch. The worker saves the whole
 * state and loads it again.
 */
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {isSet, sameId, type Id} from '#/core/utils/values';
import {NO_PETITION, type PetitionPagesState} from '#/modules/petitions/petitionPages';
import type {Petition} from '#/modules/surveys/types';

import {Actions} from './actions';
import type {CompletedPetition} from './types';

export type PublicPetitionsState = PetitionPagesState & {
  /** All petitions of the site, including ended ones. */
  petitionsList: Petition[];
  /** In the order in which they were signed. */
  petitionsCompletedList: CompletedPetition[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    publicPetitions: PublicPetitionsState;
  }
}

/**
 * Loaded data is spread over these values too, so a field that is missing from the stored data
 * gets its default.
 */
const INITIAL_STATE: PublicPetitionsState = {
  petitionsList: [],
  petitionsCompletedList: [],
  ...NO_PETITION,
};

/**
 * Returns undefined for a petition that wasn't signed here. Signatures are appended, so the
 * answers of the earliest one count if there are several.
 */
const signedIn = ({petitionsCompletedList}: PublicPetitionsState, petitionId: Id) =>
  petitionsCompletedList.find(({id}) => sameId(id, petitionId));

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchPetitionsListSuccess, (state, {data}) => ({...state, petitionsList: data}))
    .addCase(Actions.fetchPetitionSuccess, (state, {data, readBy}) => ({
      ...state,
      petition: data,
      petitionReadBy: readBy,
    }))
    .addCase(Actions.setPetitionSignedData, (state, {data, petitionId}) => {
      // Without a signature, the empty record leaves every question with ''. With stored values
      // {city: 'Rome'}, the question `city` gets 'Rome' and `street` gets ''. An answer of 0 or
      // false is kept, because only null and undefined are replaced.
      const values = signedIn(state, petitionId)?.values ?? {};
      // This action carries no `readBy`, so the key is taken from the action that requests the
      // same petition.
      return {
        ...state,
        petition: data.map((question) => ({...question, value: values[question.name] ?? ''})),
        petitionReadBy: Actions.fetchPetitionSignedData({petitionId}).requestKey,
      };
    })
    .addCase(Actions.fetchCheckProfileSuccess, (state, {data, readBy}) => ({
      ...state,
      checkProfile: data,
      checkProfileReadBy: readBy,
    }))
    .addCase(Actions.submitPetitionSuccess, (state, {data: {survey_id, values}}) => ({
      ...state,
      petitionsCompletedList: [...state.petitionsCompletedList, {id: survey_id, values}],
    })),
);

export const Selectors = {
  rehydration: ({publicPetitions}: RootState): PublicPetitionsState => publicPetitions,
  /** The active petitions that weren't signed on this phone. */
  petitionsNewList: ({publicPetitions}: RootState): Petition[] =>
    publicPetitions.petitionsList.filter(({id, is_active}) => isSet(is_active) && !signedIn(publicPetitions, id)),
  /** The petitions that were signed on this phone and still exist on the site. */
  petitionsCompletedList: ({publicPetitions: {petitionsList, petitionsCompletedList}}: RootState): Petition[] =>
    petitionsCompletedList.flatMap((signed) => petitionsList.find(({id}) => sameId(id, signed.id)) ?? []),
  isSigned:
    (petitionId: Id) =>
    ({publicPetitions}: RootState): boolean =>
      signedIn(publicPetitions, petitionId) !== undefined,
  /** The name with which a petition was signed or, without one, the e-mail address. */
  participantName:
    (petitionId: Id) =>
    ({publicPetitions}: RootState): string => {
      // A missing signature ends in an empty name instead of an error.
      const values = signedIn(publicPetitions, petitionId)?.values ?? {};
      // 'Ann' without a last name gives 'Ann ', which is trimmed below. Without a first name, the
      // last name is left out as well and the e-mail address is used.
      const name = values.first_name && `${values.first_name} ${values.last_name ?? ''}`;
      return String(name || values['email-Primary'] || '').trim();
    },
};
