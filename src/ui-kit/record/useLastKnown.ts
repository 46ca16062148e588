import {useState} from 'react';

/** Returns the last known value of `stored`, as the store may drop a record when a list is fetched again. */
export const useLastKnown = <Item>(stored: Item | undefined): Item | undefined => {
  const [kept, setKept] = useState(stored);
  if (stored && stored !== kept) setKept(stored);
  return stored ?? kept;
};
