import {reloadAppAsync, requireNativeModule} from 'expo';
import {nativeApplicationVersion, nativeBuildVersion} from 'expo-application';
import {Linking, Platform} from 'react-native';

import type {AppInfo} from './types';

const obscure = async (on: boolean) => {
  if (Platform.OS === 'android') {
    await requireNativeModule<{hideApp(on: boolean): Promise<void>}>('TaskSwitcher').hideApp(on);
  } else {
    const capture = await import('expo-screen-capture');
    await (on ? capture.enableAppSwitcherProtectionAsync(1) : capture.disableAppSwitcherProtectionAsync());
  }
};

export const appInfo: AppInfo = {
  version: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  restart: () => void reloadAppAsync(),
  openSettings: () => Linking.openSettings(),
  obscureInTaskSwitcher: (on) => {
    obscure(on).catch((error) => console.warn('The task switcher cannot be told to hide the app:', error));
  },
};
