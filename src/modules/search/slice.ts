import {AppConfig} from '#/core/config/AppConfig';
import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {Actions as ContactsActions} from '#/modules/contacts/actions';

import {Actions} from './actions';

type SearchState = {
  /**
   * Contacts that each open search has found, in the site's order, by the search's page; the contacts themselves are in
   * the `contacts` slice.
   */
  allIds: Record<string, string[]>;
  fetchInProgress: Record<string, boolean>;
  lastPageLoaded: Record<string, boolean>;
  searchFailed: Record<string, boolean>;
  /** The text that they were found by. While the user types on, it is another one than in the field. */
  term: Record<string, string>;
  /** How often each contact was opened from the search. */
  lastSearchedContacts: Record<string, number>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    search: SearchState;
  }
}

const INITIAL_STATE: SearchState = {
  allIds: {},
  fetchInProgress: {},
  lastPageLoaded: {},
  searchFailed: {},
  term: {},
  lastSearchedContacts: {},
};

export const foundContacts = listIn(
  'search',
  INITIAL_STATE,
  {ids: 'allIds', isLastPage: 'lastPageLoaded', isFetching: 'fetchInProgress', hasFailed: 'searchFailed'},
  {idField: 'contact_id', limit: () => AppConfig.search.pageLimit},
);

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (state, {data}) => ({...state, lastSearchedContacts: data}))
    .addCase(Actions.saveLastSearchedContacts, (state, {id}) => ({
      ...state,
      lastSearchedContacts: {...state.lastSearchedContacts, [id]: (state.lastSearchedContacts[id] ?? 0) + 1},
    }))
    .addCase(ContactsActions.deleteContactSuccess, (state, {contactId}) => {
      const {[contactId]: _removed, ...lastSearchedContacts} = state.lastSearchedContacts;
      return {...foundContacts.without(state, contactId), lastSearchedContacts};
    })
    .addCase(Actions.fetchStarted, (state, {searchId}) => foundContacts.started(state, searchId))
    .addCase(Actions.fetchSuccess, (state, {searchId, term, data, reset}) => ({
      ...foundContacts.pageRead(state, data, reset, searchId),
      term: {...state.term, [searchId]: term},
    }))
    .addCase(Actions.fetchFailure, (state, {searchId}) => foundContacts.failed(state, searchId))
    .addCase(Actions.clearTemporaryData, (state, {searchId}) => foundContacts.emptied(state, searchId)),
);

export const Selectors = {
  /** Only the counters are saved: results live as long as the search is open. */
  rehydration: ({search}: RootState) => search.lastSearchedContacts,
};
