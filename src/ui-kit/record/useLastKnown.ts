import {useState} from 'react';

/** Returns the last known value of `held`, as the store may drop a record when a list is fetched again. */
export const useLastKnown = <Held>(held: Held | undefined): Held | undefined => {
  const [kept, setKept] = useState(held);
  if (held && held !== kept) setKept(held);
  return held ?? kept;
};
