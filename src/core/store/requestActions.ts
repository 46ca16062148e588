import {createModuleActions} from './moduleActions';

export type RequestStatus = 'inprogress' | 'success' | 'failed' | 'none';

/** What the `global` slice remembers of long operations, each under its own key (`updateNote-5`). */
export const {Actions: RequestActions, ActionTypes: RequestActionTypes} = createModuleActions('GLOBAL', {
  requestInProgress: (payload: {key: string}) => ({payload}),
  requestSuccess: (payload: {key: string}) => ({payload}),
  requestFailed: (payload: {key: string; error: unknown}) => ({payload}),
  requestCanceled: (payload: {key: string}) => ({payload}),
});
