import {AccessibilityInfo} from 'react-native';

import type {Focus} from './types';

export const focus: Focus = {
  moveInto: (view) => {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  moveIfUnfocused: () => {},
  // Phones don't report where the screen reader is.
  remember: () => () => {},
};
