import type {Action} from 'redux';

import {runCallbacks} from '#/core/store/followRequest';
import {RequestActions, type TrackedAction} from '#/core/store/requestActions';

/** For tests without a worker: starts and ends a request as `moduleSaga` does. With `error` it has failed. */
export const simulateRequest = (store: {dispatch: (action: Action) => unknown}, request: Action, error?: unknown) => {
  const {requestKey: key} = request as TrackedAction;
  store.dispatch(RequestActions.requestInProgress({key}));
  store.dispatch(error ? RequestActions.requestFailed({key, error}) : RequestActions.requestSuccess({key}));
  runCallbacks(request, error ? 'failed' : 'success', error);
};
