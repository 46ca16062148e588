import type {PageId} from '#/core/navigation/types';
import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';
import type {Contact} from '#/modules/contacts/types';

import type {SearchFilter} from './types';

/** `searchId` is the search's page. Several can be open: a found contact may lead to a form that searches, too. */
export const {Actions, ActionTypes} = createModuleActions('SEARCH', {
  /** Looks for contacts by name: the first page, or the next one. */
  fetchRequest: (searchId: PageId, term: string, reset: boolean, filter: SearchFilter = {}) => ({
    searchId,
    term,
    reset,
    filter,
  }),
  loadSuccess: (data: Record<string, number>) => ({data}),
  /** Dispatched when the user opens a contact from the search. */
  saveLastSearchedContacts: (id: Id) => ({id}),
  fetchStarted: (searchId: PageId, term: string) => ({searchId, term}),
  fetchSuccess: (searchId: PageId, term: string, data: Contact[], reset: boolean) => ({searchId, term, data, reset}),
  fetchFailure: (searchId: PageId, term: string) => ({searchId, term}),
  clearTemporaryData: (searchId: PageId) => ({searchId}),
});
