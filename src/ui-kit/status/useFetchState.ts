import {useDispatch} from 'react-redux';

import type {TrackedAction} from '#/core/store/requestActions';
import {useRequestStatus} from '#/core/store/useRequestStatus';

import type {FetchState} from './FetchStatus';

/** Returns the state of a request that is sent elsewhere, such as by the previous page. */
export const useFetchState = (request: TrackedAction): FetchState => {
  const dispatch = useDispatch();
  const status = useRequestStatus(request);
  return {
    isFetching: status === 'inprogress',
    hasFailed: status === 'failed',
    refetch: () => void dispatch(request),
  };
};
