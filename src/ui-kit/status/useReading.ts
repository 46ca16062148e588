import {useDispatch} from 'react-redux';

import type {TrackedAction} from '#/core/store/requestActions';
import {useRequestStatus} from '#/core/store/useRequestStatus';

import type {Reading} from './ReadingState';

/** Returns the state of a request that is sent elsewhere, such as by the previous page. */
export const useReading = (request: TrackedAction): Reading => {
  const dispatch = useDispatch();
  const status = useRequestStatus(request);
  return {
    isReading: status === 'inprogress',
    hasFailed: status === 'failed',
    read: () => void dispatch(request),
  };
};
