import {useEffect, useEffectEvent, useRef} from 'react';

type NextPageOptions = {
  rowCount: number;
  /** Whether there is a next page that can be fetched now. */
  isDue: boolean;
  /** Whether the request for the next page has failed. */
  hasFailed: boolean;
  fetchNext: () => void;
};

/**
 * Returns the callback for `onEndReached`, which a list calls only once for each length. If another request is running
 * or the page is covered at that moment, the next page is fetched afterwards.
 */
export const useNextPage = ({rowCount, isDue, hasFailed, fetchNext}: NextPageOptions) => {
  /** The number of rows at whose end the user is waiting for the next page. */
  const waitingAt = useRef(-1);
  const readOn = () => {
    if (!isDue || waitingAt.current !== rowCount) return;
    waitingAt.current = -1;
    fetchNext();
  };
  const onChange = useEffectEvent(() => {
    if (hasFailed) waitingAt.current = rowCount;
    readOn();
  });
  useEffect(() => onChange(), [isDue, hasFailed, rowCount]);

  return () => {
    waitingAt.current = rowCount;
    readOn();
  };
};
