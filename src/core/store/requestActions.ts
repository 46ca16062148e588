import type {Action} from 'redux';

import {createModuleActions} from './moduleActions';

/** An action that says under which key its run can be followed: the worker's frame keeps the status there. */
export type TrackedAction = Action & {requestKey: string};
export const isTracked = (action: Action): action is TrackedAction => 'requestKey' in action;

export type RequestStatus = 'inprogress' | 'success' | 'failed' | 'none';

/** What the `global` slice remembers of long operations, each under its own key (`updateNote-5`). */
export const {Actions: RequestActions, ActionTypes: RequestActionTypes} = createModuleActions('GLOBAL', {
  requestInProgress: (payload: {key: string}) => ({payload}),
  requestSuccess: (payload: {key: string}) => ({payload}),
  requestFailed: (payload: {key: string; error: unknown}) => ({payload}),
  requestCanceled: (payload: {key: string}) => ({payload}),
});
