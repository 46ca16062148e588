import {device} from '#/platform/device';

const {width, height, scale, fontScale} = device.window;
const isIOS = device.os === 'ios';
const isAndroid = !isIOS;
const isIPhoneWithSide = (side: number) => isIOS && !device.isTablet && (width === side || height === side);

const isIPhoneX = isIPhoneWithSide(812);
const isIPhoneXRorMax = isIPhoneWithSide(896);
const isIPhone12 = isIPhoneWithSide(844);
const isIPhone12ProMax = isIPhoneWithSide(926);
const isIphone11 = isIPhoneX && width === 375;

const getNavigationBarHeight = () => {
  if (isAndroid) return 56;
  return isIPhoneX && !isIphone11 ? 80 : 44;
};
const getStatusBarHeight = () => {
  if (isAndroid) return device.statusBarHeight;
  return isIPhoneX ? 44 : 20;
};

/** The window and the phone's bars as they were when the app started. The app stands upright, so they don't change. */
export const DeviceMetrics = {
  width,
  height,
  scale,
  fontScale,
  keyboardAnimation: 300,
  isAndroid,
  isIOS,
  isIPhonePlus: isIPhoneWithSide(736),
  isIPhoneX,
  isIPhoneXRorMax,
  isIPhone12,
  isIPhone12ProMax,
  isIPhoneXFamily: isIPhoneX || isIPhoneXRorMax || isIPhone12 || isIPhone12ProMax,
  isIphone11,
  statusBarHeight: getStatusBarHeight(),
  navigationBarHeight: getNavigationBarHeight(),
} as const;
