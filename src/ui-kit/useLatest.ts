import {useLayoutEffect, useRef, useState} from 'react';

/**
 * Returns a function that stays the same and calls the latest `action`. For props of a long list, which goes through
 * all its rows when one changes, and for pages that keep the callbacks they were opened with.
 */
export const useLatest = <Args extends unknown[], Result>(
  action: (...args: Args) => Result,
): ((...args: Args) => Result) => {
  const latest = useRef(action);
  useLayoutEffect(() => {
    latest.current = action;
  });
  const [stable] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return stable;
};
