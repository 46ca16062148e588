import {useEffect, useEffectEvent, useRef, useSyncExternalStore} from 'react';

import {siteWrites} from '#/core/api/siteWrites';

import {useScreenVisible} from './hooks';

/**
 * Calls `reread` when the app has written to the site since the page was last seen: as soon as the write has ended, or when
 * the user comes back to the page. One that nobody has seen yet is read when it opens.
 */
export const useAfterWrites = (reread: () => void): void => {
  const isVisible = useScreenVisible();
  // A covered page isn't drawn anew for each write.
  const writes = useSyncExternalStore(siteWrites.subscribe, () => (isVisible ? siteWrites.count() : 0));
  const seen = useRef<number>(undefined);
  const onWritten = useEffectEvent(reread);
  useEffect(() => {
    if (!isVisible) return;
    seen.current ??= writes;
    if (seen.current === writes) return;
    // First the app takes note of the answer itself: what was deleted must not be asked for.
    const timer = setTimeout(() => {
      // Of several that run side by side, the last one's end counts for all.
      if (siteWrites.areUnderWay()) return;
      seen.current = writes;
      onWritten();
    });
    return () => clearTimeout(timer);
  }, [isVisible, writes]);
};
