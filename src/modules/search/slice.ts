import {AppConfig} from '#/core/config/AppConfig';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {Actions as ContactsActions} from '#/modules/contacts/actions';

import {Actions} from './actions';

type SearchState = {
  /** Contacts found, in the site's order; the contacts themselves are in the `contacts` slice. */
  allIds: string[];
  inProgressForTerm: string | null;
  fetchInProgress: boolean;
  term: string | null;
  lastPageLoaded: boolean;
  /** Kind or message of the last search's failure. */
  error: string | null;
  /** How often each contact was opened from the search. */
  lastSearchedContacts: Record<string, number>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    search: SearchState;
  }
}

export const INITIAL_STATE: SearchState = {
  allIds: [],
  inProgressForTerm: null,
  fetchInProgress: false,
  term: null,
  lastPageLoaded: false,
  error: null,
  lastSearchedContacts: {},
};

export const foundContacts = listIn(
  'search',
  INITIAL_STATE,
  {ids: 'allIds', isLastPage: 'lastPageLoaded', isFetching: 'fetchInProgress'},
  {idField: 'contact_id', limit: () => AppConfig.search.pageLimit},
);

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (state, {data}) => ({...state, lastSearchedContacts: data}))
    .addCase(Actions.setTerm, (state, {term}) => ({...state, term}))
    .addCase(Actions.saveLastSearchedContacts, (state, {id}) => ({
      ...state,
      lastSearchedContacts: {...state.lastSearchedContacts, [id]: (state.lastSearchedContacts[id] ?? 0) + 1},
    }))
    .addCase(ContactsActions.deleteContactSuccess, (state, {contactId}) => {
      const {[contactId]: _removed, ...lastSearchedContacts} = state.lastSearchedContacts;
      return {...foundContacts.without(state, contactId), lastSearchedContacts};
    })
    .addCase(Actions.fetchStarted, (state, {term}) => ({...foundContacts.started(state), inProgressForTerm: term}))
    .addCase(Actions.fetchSuccess, (state, {term, data, reset}) => {
      // Answers may come out of order: only the one for the latest text counts.
      if (state.inProgressForTerm !== term) return state;
      return {...foundContacts.pageRead(state, data, reset), inProgressForTerm: null, error: null};
    })
    .addCase(Actions.fetchFailure, (state, {term, error = null}) =>
      state.inProgressForTerm === term ? {...foundContacts.failed(state), inProgressForTerm: null, error} : state,
    )
    .addCase(Actions.clearTemporaryData, ({lastSearchedContacts}) => ({...INITIAL_STATE, lastSearchedContacts}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE),
);

export const Selectors = {
  /** Only the counters are saved: results live as long as the search is open. */
  rehydration: ({search}: RootState) => search.lastSearchedContacts,
  allIds: ({search}: RootState) => search.allIds,
};
