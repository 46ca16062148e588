import {AppConfig} from '#/core/config/AppConfig';
import type {PageId} from '#/core/navigation/types';
import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {withoutKey} from '#/core/utils/keyedBy';
import {Actions as ContactsActions} from '#/modules/contacts/actions';

import {Actions} from './actions';

type SearchState = {
  /**
   * Ids of the found contacts in the site's order, by search and text (see `listOf`), so that a late response isn't
   * taken for another one's. The contacts themselves are in the `contacts` slice.
   */
  allIds: Record<string, string[]>;
  fetchInProgress: Record<string, boolean>;
  lastPageLoaded: Record<string, boolean>;
  searchFailed: Record<string, boolean>;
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
  lastSearchedContacts: {},
};

/** The key of a search's results for a text. */
export const listOf = (searchId: PageId, term: string) => `${searchId} ${term}`;

export const foundContacts = listIn(
  'search',
  INITIAL_STATE,
  {ids: 'allIds', isLastPage: 'lastPageLoaded', isFetching: 'fetchInProgress', hasFailed: 'searchFailed'},
  {idField: 'contact_id', limit: () => AppConfig.search.pageLimit},
);

const withoutSearch = <T>(lists: Record<string, T>, searchId: PageId): Record<string, T> =>
  Object.fromEntries(Object.entries(lists).filter(([key]) => !key.startsWith(listOf(searchId, ''))));

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (state, {data}) => ({...state, lastSearchedContacts: data}))
    .addCase(Actions.saveLastSearchedContacts, (state, {id}) => ({
      ...state,
      lastSearchedContacts: {...state.lastSearchedContacts, [id]: (state.lastSearchedContacts[id] ?? 0) + 1},
    }))
    .addCase(ContactsActions.deleteContactSuccess, (state, {contactId}) => ({
      ...foundContacts.without(state, contactId),
      lastSearchedContacts: withoutKey(state.lastSearchedContacts, contactId),
    }))
    .addCase(Actions.fetchStarted, (state, {searchId, term}) => foundContacts.started(state, listOf(searchId, term)))
    .addCase(Actions.fetchSuccess, (state, {searchId, term, data, reset}) =>
      foundContacts.pageFetched(state, data, reset, listOf(searchId, term)),
    )
    .addCase(Actions.fetchFailure, (state, {searchId, term}) => foundContacts.failed(state, listOf(searchId, term)))
    .addCase(Actions.clearTemporaryData, (state, {searchId}) => ({
      ...state,
      allIds: withoutSearch(state.allIds, searchId),
      fetchInProgress: withoutSearch(state.fetchInProgress, searchId),
      lastPageLoaded: withoutSearch(state.lastPageLoaded, searchId),
      searchFailed: withoutSearch(state.searchFailed, searchId),
    })),
);

export const Selectors = {
  /** Only the counters are saved: results live as long as the search is open. */
  rehydration: ({search}: RootState) => search.lastSearchedContacts,
};
