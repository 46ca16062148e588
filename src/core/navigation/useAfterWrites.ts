import {useEffect, useEffectEvent, useRef, useSyncExternalStore} from 'react';

import {siteWrites} from '#/core/api/siteWrites';

import {useScreenVisible} from './hooks';

/**
 * Calls `refetch` if the app has written to the site since the page was last visible: right after the write, or when the
 * user returns to the page. Not called at the first visit, when the page fetches its data anyway.
 */
export const useAfterWrites = (refetch: () => void): void => {
  const isVisible = useScreenVisible();
  // A covered page isn't re-rendered for each write.
  const writes = useSyncExternalStore(siteWrites.subscribe, () => (isVisible ? siteWrites.count() : 0));
  const seen = useRef<number>(undefined);
  const onWritten = useEffectEvent(refetch);
  useEffect(() => {
    if (!isVisible) return;
    if (seen.current === undefined) seen.current = writes;
    if (seen.current === writes) return;
    // Wait until the store has handled the response: otherwise a deleted record would be fetched again.
    const timer = setTimeout(() => {
      // Wait until no write is running, then fetch once.
      if (siteWrites.areUnderWay()) return;
      seen.current = writes;
      onWritten();
    });
    return () => clearTimeout(timer);
  }, [isVisible, writes]);
};
