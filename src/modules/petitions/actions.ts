/*
 * Builds the user module's petition actions and their types under the prefix PETITIONS, joining
 * the page actions shared with visitors to those for a user's own lists.
 */
import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';
import type {Petition} from '#/modules/surveys/types';

import {petitionPageActions} from './petitionPages';
import type {PetitionsState} from './slice';
import type {PetitionListKey} from './types';

export const {Actions, ActionTypes} = createModuleActions('PETITIONS', {
  ...petitionPageActions,
  // The request key holds the list's key but not the contact, so each list has a request status of
  // its own.
  fetchPetitionsList: (payload: {key: PetitionListKey; contactId: Id}) => ({
    payload,
    requestKey: `fetchPetitionsList-${payload.key}`,
  }),
  refreshPetitionsLists: (contactId: Id) => ({contactId}),
  fetchPetitionsNewListSuccess: (data: Petition[]) => ({data}),
  fetchPetitionsCompletedListSuccess: (data: Petition[]) => ({data}),
  loadSuccess: (data: Partial<PetitionsState>) => ({data}),
});
