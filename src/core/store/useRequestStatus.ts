import {isRefusal} from '#/core/api/lostResponses';

import type {RequestStatus, TrackedAction} from './requestActions';
import {useAppSelector} from './useAppSelector';

const keyOf = (request: TrackedAction | string | undefined) =>
  typeof request === 'object' ? request.requestKey : (request ?? '');

/** The status of a request, `useRequestStatus(Actions.fetchOne(id))`; undefined if it hasn't run yet. */
export const useRequestStatus = (request?: TrackedAction | string): RequestStatus | undefined =>
  useAppSelector(({global}) => global.requestStatus[keyOf(request)]);

/** The error of the request's last run, if it has failed. */
export const useRequestError = (request?: TrackedAction | string): unknown =>
  useAppSelector(({global}) => global.requestError[keyOf(request)]);

/** Whether the response to one of the requests was lost. Refusals don't count, as a retry wouldn't help. */
export const useHasLost = (...requests: TrackedAction[]): boolean =>
  useAppSelector(({global}) =>
    requests.map(({requestKey}) => global.requestError[requestKey]).some((error) => error && !isRefusal(error)),
  );
