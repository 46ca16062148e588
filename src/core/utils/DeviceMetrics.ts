import {device} from '#/platform/device';
import type {Device} from '#/platform/device/types';

export const getMetrics = ({os, window, isTablet, statusBarHeight}: Omit<Device, 'getMillisecondsSinceBoot'>) => {
  const {width, height, scale, fontScale} = window;
  const isIOS = os === 'ios';
  const isIPhoneWithSide = (side: number) => isIOS && !isTablet && (width === side || height === side);

  const isIPhoneX = isIPhoneWithSide(812);
  const isIPhoneXRorMax = isIPhoneWithSide(896);
  const isIPhone12 = isIPhoneWithSide(844);
  const isIPhone12ProMax = isIPhoneWithSide(926);
  const isIphone11 = isIPhoneX && width === 375;
  const bars = isIPhoneX
    ? {statusBarHeight: 44, navigationBarHeight: isIphone11 ? 44 : 80}
    : {statusBarHeight: 20, navigationBarHeight: 44};

  return {
    scale,
    fontScale,
    keyboardAnimation: 300,
    isAndroid: !isIOS,
    isIOS,
    isIPhonePlus: isIPhoneWithSide(736),
    isIPhoneX,
    isIPhoneXRorMax,
    isIPhone12,
    isIPhone12ProMax,
    isIPhoneXFamily: isIPhoneX || isIPhoneXRorMax || isIPhone12 || isIPhone12ProMax,
    isIphone11,
    ...(isIOS ? bars : {statusBarHeight, navigationBarHeight: 56}),
  } as const;
};

/** Values that stay the same while the app is running. The window's size may change: use `useWindowSize` for that. */
export const DeviceMetrics = getMetrics(device);
