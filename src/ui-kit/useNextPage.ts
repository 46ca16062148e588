import {useEffect, useEffectEvent, useRef} from 'react';

type NextPageOptions = {
  rowCount: number;
  /** There is a next page, and nothing keeps the list from asking for it. */
  isDue: boolean;
  /** It was asked for in vain. */
  hasFailed: boolean;
  fetchNext: () => void;
};

/**
 * For `onEndReached`, which a list calls once for each length. When that comes while something is being read, or while the
 * page is covered, the next page is asked for afterwards.
 */
export const useNextPage = ({rowCount, isDue, hasFailed, fetchNext}: NextPageOptions) => {
  /** The length at whose end the user waits. */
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
