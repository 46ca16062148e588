import type {Action} from 'redux';

import {createModuleActions} from './moduleActions';

/** An action with the key under which `moduleSaga` keeps the status of its run. */
export type TrackedAction = Action & {requestKey: string};
export const isTracked = (action: Action): action is TrackedAction => 'requestKey' in action;

export type RequestStatus = 'inprogress' | 'success' | 'failed' | 'none';

/** Set the status of requests in the `global` slice, each under its own key (`updateNote-5`). */
export const {Actions: RequestActions, ActionTypes: RequestActionTypes} = createModuleActions('GLOBAL', {
  requestInProgress: (payload: {key: string}) => ({payload}),
  requestSuccess: (payload: {key: string}) => ({payload}),
  requestFailed: (payload: {key: string; error: unknown}) => ({payload}),
  requestCanceled: (payload: {key: string}) => ({payload}),
});
