import {AccessibilityInfo} from 'react-native';

import type {Focus} from './types';

export const focus: Focus = {
  moveInto: (view) => {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
  beginAt: () => {},
  // A phone doesn't tell where its screen reader is.
  remember: () => () => {},
};
