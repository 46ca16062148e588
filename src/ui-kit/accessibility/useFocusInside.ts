import {useEffect, type RefObject} from 'react';
import type {View} from 'react-native';

import {focus} from '#/platform/focus';

/** Moves the focus into a view when it appears, and back when it disappears. */
export const useFocusInside = (view: RefObject<View | null>, isShown = true) => {
  useEffect(() => {
    if (!isShown) return;
    const restoreFocus = focus.remember();
    focus.moveInto(view.current);
    return restoreFocus;
  }, [view, isShown]);
};
