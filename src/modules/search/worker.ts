import {call, put, throttle} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, untilReset} from '#/core/store/moduleSaga';
import {createPagedList} from '#/core/store/pagedList';
import {Actions as ContactsActions} from '#/modules/contacts/actions';

import {Actions, ActionTypes} from './actions';
import {SearchApi} from './api';
import {foundContacts, listOf, Selectors} from './slice';

/** Minimum time between two searches while the user types. */
const THROTTLE_MS = 300;

type SearchRequest = ReturnType<typeof Actions.fetchRequest>;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new SearchApi(dependencies.restApi);

  const list = createPagedList({
    name: 'SEARCH',
    list: foundContacts,
    keyOf: ({searchId, term}: SearchRequest) => listOf(searchId, term),
    *fetchRows(range, {term, filter}) {
      const contacts = yield* call(() => api.getContacts(term, range, filter));
      yield* put(ContactsActions.fetchContactsSuccess(contacts));
      return contacts;
    },
    pageFetched: (contacts, {searchId, term, reset}) => Actions.fetchSuccess(searchId, term, contacts, reset),
    pageFailed: ({searchId, term}) => Actions.fetchFailure(searchId, term),
  });

  return createModuleSaga({
    storageKey: 'search-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    // A newer search doesn't cancel a running one: on a slow connection there would never be any results.
    *watchOtherwise() {
      yield* throttle(THROTTLE_MS, ActionTypes.FETCH_REQUEST, function* (request: SearchRequest) {
        yield* put(Actions.fetchStarted(request.searchId, request.term));
        yield* untilReset(() => list.fetchPage(request));
      });
    },
  })(dependencies);
};
