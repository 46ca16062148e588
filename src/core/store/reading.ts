import type {Action} from 'redux';
import {call, put} from '#/core/store/effects';

/**
 * An operation that reads something and hands it to the slice, such as a list to choose from:
 *
 *   on(Actions.fetchCaseTypes, reading(() => api.getCaseTypes(), Actions.fetchCaseTypesSuccess))
 *
 * `moduleSaga` sees to a failure. Where a screen learns of it from the slice, `failure` tells the slice.
 */
export const reading = <Request, Answer>(
  read: (request: Request) => Promise<Answer>,
  success: (answer: Answer, request: Request) => Action,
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
