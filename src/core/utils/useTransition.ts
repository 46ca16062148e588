import {useEffect, useEffectEvent, useRef} from 'react';
import {useStore} from 'react-redux';

import type {RootState} from '#/core/store/RootState';

/**
 * Calls back once for each change of what `select` takes from the state, with the value now and the one before.
 *
 * It listens to the store, not to the renders: two changes between two renders would look like one, or like none when
 * the second takes back the first. It goes on while the screen is covered by others.
 */
export const useTransition = <Value>(
  select: (state: RootState) => Value,
  onChange: (now: Value, before: Value) => void,
): void => {
  const store = useStore<RootState>();
  const seen = useRef(select(store.getState()));
  const compare = useEffectEvent(() => {
    const before = seen.current;
    const now = select(store.getState());
    if (Object.is(now, before)) return;
    // First, since the callback may dispatch and so lead here again.
    seen.current = now;
    onChange(now, before);
  });
  useEffect(() => {
    // What changed between the first render and now counts too.
    compare();
    return store.subscribe(() => compare());
  }, [store]);
};
