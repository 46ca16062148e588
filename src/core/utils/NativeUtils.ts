import {appInfo} from '#/platform/appInfo';
import {device} from '#/platform/device';

export const NativeUtils = {
  enableObfuscatingViewOnAppHide: (flag: boolean) => appInfo.obscureInTaskSwitcher(flag),
  getMillisecondsSinceBoot: () => device.getMillisecondsSinceBoot(),
};
