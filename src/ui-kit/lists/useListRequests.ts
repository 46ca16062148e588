import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useScreenVisible} from '#/core/navigation/hooks';
import {useAfterWrites} from '#/core/navigation/useAfterWrites';
import {useLatest} from '#/ui-kit/useLatest';

import {useNextPage} from './useNextPage';

export type ListRequests = {
  /** Whether a page of the list is being fetched. */
  isFetching: boolean;
  isLastPage: boolean;
  /** Whether the last request failed. */
  hasFailed?: boolean;
  /** Fetches the first page (`reset`) or the next one. */
  fetchPage: (reset: boolean) => void;
  /** Fetches the shown rows again, after the connection was lost. */
  refetch: () => void;
  /** Whether to call `refetch` also after the app has written to the site, for rows that show data of other modules. */
  refetchesAfterWrites?: boolean;
  /** Whether the rows were fetched for an earlier choice. They are fetched again once the list is visible. */
  isOutdated?: boolean;
};

/** Decides when to fetch which page of a list. A covered list doesn't fetch anything. */
export const useListRequests = (rowCount: number, list: ListRequests) => {
  const {isFetching, isLastPage, hasFailed = false, fetchPage, refetch, refetchesAfterWrites, isOutdated} = list;
  const isVisible = useScreenVisible();
  const [running, setRunning] = useState<'refresh' | 'nextPage' | null>(null);
  if (running && !isFetching) setRunning(null);
  // Whether the last request was for the next page. If it has failed, only that is fetched again.
  const [isAtEnd, setIsAtEnd] = useState(false);
  const isAtEndNow = isFetching ? running === 'nextPage' : isAtEnd && hasFailed;
  if (isAtEnd !== isAtEndNow) setIsAtEnd(isAtEndNow);

  const refetchRows = () => {
    if (rowCount) refetch();
    else fetchPage(true);
  };
  useAfterWrites(() => {
    if (refetchesAfterWrites) refetchRows();
  });

  const wasSeen = useRef(false);
  const restart = useEffectEvent(() => {
    // If the choice was made on this page or in its filter, the rows are already being fetched.
    if (!isFetching) fetchPage(true);
  });
  useEffect(() => {
    // When the page opens, the screen fetches the list anyway.
    if (isVisible && isOutdated && wasSeen.current) restart();
    if (isVisible) wasSeen.current = true;
  }, [isVisible, isOutdated]);

  const refresh = useLatest(() => {
    if (running === 'refresh') return;
    setRunning('refresh');
    fetchPage(true);
  });
  const fetchNext = useLatest(() => {
    setRunning('nextPage');
    fetchPage(false);
  });
  const onEndReached = useLatest(
    useNextPage({
      rowCount,
      isDue: isVisible && !isOutdated && !isLastPage && !isFetching && !hasFailed,
      hasFailed: hasFailed && isAtEnd,
      fetchNext,
    }),
  );

  return {running, refresh, refetchRows, retry: isAtEnd ? fetchNext : refresh, onEndReached};
};
