import {appInfo} from '#/platform/appInfo';
import {device} from '#/platform/device';
import {locale} from '#/platform/locale';

export const NativeUtils = {
  /** Stores the language that the user has chosen. It takes effect at the next start of the app. */
  setLanguageCode: (code: string) => locale.setStoredLanguageCode(code),
  getInitialLanguageCode: () => locale.getStoredLanguageCode(),
  enableObfuscatingViewOnAppHide: (flag: boolean) => appInfo.obscureInTaskSwitcher(flag),
  getMillisecondsSinceBoot: () => device.getMillisecondsSinceBoot(),
};
