import type {Action} from 'redux';

import {call, put} from './effects';

/**
 * Creates an operation that fetches something and passes it to the slice, such as the options of a field:
 *
 *   on(Actions.fetchCaseTypes, fetchAndStore(() => api.getCaseTypes(), Actions.fetchCaseTypesSuccess))
 *
 * `moduleSaga` handles errors. `failure` creates an action for slices that keep the error for a screen.
 */
export const fetchAndStore = <Request, Data>(
  read: (request: Request) => Promise<Data>,
  success: (data: Data, request: Request) => Action,
  failure?: (error: unknown, request: Request) => Action,
) =>
  function* (request: Request) {
    try {
      yield* put(success(yield* call(() => read(request)), request));
    } catch (error) {
      if (failure) yield* put(failure(error, request));
      throw error;
    }
  };
