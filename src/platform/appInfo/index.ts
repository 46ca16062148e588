import {reloadAppAsync} from 'expo';
import {nativeApplicationVersion, nativeBuildVersion} from 'expo-application';
import * as capture from 'expo-screen-capture';
import {Linking, Platform} from 'react-native';

import type {AppInfo} from './types';

const obscure = async (on: boolean) => {
  if (Platform.OS === 'ios') {
    await (on ? capture.enableAppSwitcherProtectionAsync(1) : capture.disableAppSwitcherProtectionAsync());
  } else {
    await (on ? capture.preventScreenCaptureAsync() : capture.allowScreenCaptureAsync());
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
