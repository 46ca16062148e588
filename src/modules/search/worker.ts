import {call, cancelled, put, select, throttle} from 'typed-redux-saga/macro';

import {QuilApiError} from '#/core/api/RestApi';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, untilReset} from '#/core/store/moduleSaga';
import {describeError} from '#/core/utils/describeError';
import {Actions as ContactsActions} from '#/modules/contacts/actions';

import {Actions, ActionTypes} from './actions';
import {SearchApi} from './api';
import {Selectors} from './slice';

/** Between two searches while the user types. */
const THROTTLE_MS = 300;

type SearchRequest = ReturnType<typeof Actions.fetchRequest>;

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new SearchApi(dependencies.restApi);
  let latestRequest: SearchRequest | undefined;
  /** The text whose contacts are shown. */
  let foundTerm = '';

  function* search(request: SearchRequest) {
    const {term, filter} = request;
    // The next page may be asked for while the user types on: the throttle then drops the request for the new text.
    const reset = request.reset || term !== foundTerm;
    latestRequest = request;
    if (!term) return void (yield* put(Actions.clearTemporaryData()));
    try {
      yield* put(Actions.fetchStarted(term));
      const offset = reset ? 0 : (yield* select(Selectors.allIds)).length;
      const contacts = yield* call(() => api.getContacts(term, offset, filter));
      yield* put(ContactsActions.fetchContactsSuccess(contacts));
      // The same text may have been searched again since, with another filter or from the first page.
      if (request !== latestRequest) return;
      foundTerm = term;
      yield* put(Actions.fetchSuccess(term, contacts, reset));
    } catch (error) {
      console.warn(`SEARCH ERROR: ${describeError(error)}`);
      const reason = error instanceof QuilApiError ? error.kind : error instanceof Error ? error.message : '';
      if (request === latestRequest) yield* put(Actions.fetchFailure(term, reason));
    } finally {
      if (yield* cancelled()) yield* put(Actions.fetchFailure(term));
    }
  }

  return createModuleSaga({
    storageKey: 'search-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    // A search that runs is never ended by a newer one: on a slow connection nothing would ever be found.
    *watchOtherwise() {
      yield* throttle(THROTTLE_MS, ActionTypes.FETCH_REQUEST, function* (action: SearchRequest) {
        yield* untilReset(() => search(action));
      });
    },
  })(dependencies);
};
