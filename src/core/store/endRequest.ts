import type {Action} from 'redux';

import {tellEnd} from './followRequest';
import {RequestActions, type TrackedAction} from './requestActions';

/** For tests that play the worker: runs a request and ends it as the frame of the workers does, well without an error. */
export const endRequest = (store: {dispatch: (action: Action) => unknown}, request: Action, error?: unknown) => {
  const {requestKey: key} = request as TrackedAction;
  store.dispatch(RequestActions.requestInProgress({key}));
  store.dispatch(error ? RequestActions.requestFailed({key, error}) : RequestActions.requestSuccess({key}));
  tellEnd(request, error ? 'failed' : 'success', error);
};
