import {useState} from 'react';

/** What was last held of something. A list that begins anew may drop it: what is on the screen stays until the page goes. */
export const useKept = <Held>(held: Held | undefined): Held | undefined => {
  const [kept, setKept] = useState(held);
  if (held && held !== kept) setKept(held);
  return held ?? kept;
};
