import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {TrackedAction} from '#/core/store/requestActions';
import {useRequestStatus} from '#/core/store/useRequestStatus';

/**
 * Fetches a list that the site returns in one response, without pages, when the page first appears. Returns properties
 * for its `ListScreen`.
 */
export const useWholeList = (request: TrackedAction) => {
  const dispatch = useDispatch();
  const status = useRequestStatus(request);
  const read = () => void dispatch(request);
  useFirstAppear(read);
  return {
    isFetching: status === 'inprogress',
    hasFailed: status === 'failed',
    isLastPage: true,
    fetchPage: read,
    refetch: read,
  };
};
