import {useEffect, useEffectEvent, useState, type RefObject} from 'react';
import type {View} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {keyboard} from '#/platform/keyboard';

/** Returns the height of a view's part that the keyboard covers. If the phone resizes the window instead, it is 0. */
export const useKeyboardCover = (view: RefObject<Pick<View, 'measureInWindow'> | null>, onHidden?: () => void) => {
  const [covered, setCovered] = useState(0);

  const onShow = useEffectEvent((top: number) => {
    view.current?.measureInWindow((_x, y, _width, height) => setCovered(Math.max(0, y + height - top)));
  });
  const onHide = useEffectEvent(() => {
    onHidden?.();
    setCovered(0);
  });
  useEffect(() => {
    const [show, hide] = DeviceMetrics.isIOS ? (['willShow', 'willHide'] as const) : (['didShow', 'didHide'] as const);
    const stops = [keyboard.subscribe(show, onShow), keyboard.subscribe(hide, () => onHide())];
    return () => stops.forEach((stop) => stop());
  }, []);

  return covered;
};
