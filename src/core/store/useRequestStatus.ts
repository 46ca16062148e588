import type {RequestStatus, TrackedAction} from './requestActions';
import {useAppSelector} from './useAppSelector';

const keyOf = (request: TrackedAction | string | undefined) =>
  typeof request === 'object' ? request.requestKey : (request ?? '');

/** How a request stands, `useRequestStatus(Actions.fetchOne(id))`; nothing while there was none. */
export const useRequestStatus = (request?: TrackedAction | string): RequestStatus | undefined =>
  useAppSelector(({global}) => global.requestStatus[keyOf(request)]);

/** What went wrong with it the last time. */
export const useRequestError = (request?: TrackedAction | string): unknown =>
  useAppSelector(({global}) => global.requestError[keyOf(request)]);
