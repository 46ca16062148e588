import {useEffect} from 'react';
import {AccessibilityInfo} from 'react-native';

import {useScreenVisible} from '#/core/navigation/hooks';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

/** Has an iPhone say what has appeared. Android and browsers read a live region, `aria-live`, by themselves. */
export const useSaid = (text: string) => {
  const isVisible = useScreenVisible();
  useEffect(() => {
    if (text && DeviceMetrics.isIOS && isVisible) AccessibilityInfo.announceForAccessibility(text);
  }, [text, isVisible]);
};
