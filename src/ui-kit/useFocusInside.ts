import {useEffect, type RefObject} from 'react';
import type {View} from 'react-native';

import {focus} from '#/platform/focus';

/** Takes the focus into what has just appeared, and back to where it was when that goes. */
export const useFocusInside = (view: RefObject<View | null>, isShown = true) => {
  useEffect(() => {
    if (!isShown) return;
    const giveBack = focus.remember();
    focus.moveInto(view.current);
    return giveBack;
  }, [view, isShown]);
};
