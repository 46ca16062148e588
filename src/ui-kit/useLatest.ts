import {useLayoutEffect, useRef, useState} from 'react';

/**
 * A function that stays the same one, and does what `action` does at the time it is called. For properties of a long
 * list, which goes through all its rows when one of them changes, and for a page that keeps what it was opened with.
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
