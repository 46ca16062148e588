import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';
import type {Contact} from '#/modules/contacts/types';

import type {SearchFilter} from './types';

export const {Actions, ActionTypes} = createModuleActions('SEARCH', {
  /** Looks for contacts by name: the first page, or the next one. */
  fetchRequest: (term: string, reset: boolean, filter: SearchFilter = {}) => ({term, reset, filter}),
  loadSuccess: (data: Record<string, number>) => ({data}),
  setTerm: (term: string) => ({term}),
  /** The user has opened a contact from the search. */
  saveLastSearchedContacts: (id: Id) => ({id}),
  fetchStarted: (term: string) => ({term}),
  fetchSuccess: (term: string, data: Contact[], reset: boolean) => ({term, data, reset}),
  fetchFailure: (term: string, error?: string) => ({term, error}),
  clearTemporaryData: () => ({}),
});
