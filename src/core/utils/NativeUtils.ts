import {appInfo} from '#/platform/appInfo';
import {device} from '#/platform/device';
import {locale} from '#/platform/locale';

export const NativeUtils = {
  /** Keeps the language that the user chose; the app follows it from its next start on. */
  setLanguageCode: (code: string) => locale.setStoredLanguageCode(code),
  getInitialLanguageCode: () => locale.getStoredLanguageCode(),
  enableObfuscatingViewOnAppHide: (flag: boolean) => appInfo.obscureInTaskSwitcher(flag),
  getMillisecondsSinceBoot: () => device.getMillisecondsSinceBoot(),
};
