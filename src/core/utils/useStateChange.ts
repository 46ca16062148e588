import {useEffect, useEffectEvent, useRef} from 'react';
import {useStore} from 'react-redux';

import type {RootState} from '#/core/store/RootState';

/**
 * Calls `onChange` once for each change of the selected value, with the new and the previous value.
 *
 * It subscribes to the store instead of comparing at each render: two changes between two renders would look like one,
 * or like none if the second undoes the first. It also works while the screen is covered.
 */
export const useStateChange = <Value>(
  select: (state: RootState) => Value,
  onChange: (now: Value, before: Value) => void,
): void => {
  const store = useStore<RootState>();
  const seen = useRef(select(store.getState()));
  const compare = useEffectEvent(() => {
    const before = seen.current;
    const now = select(store.getState());
    if (Object.is(now, before)) return;
    // Before the callback, which may dispatch and thereby trigger another comparison.
    seen.current = now;
    onChange(now, before);
  });
  useEffect(() => {
    // The value may have changed since the first render.
    compare();
    return store.subscribe(() => compare());
  }, [store]);
};
