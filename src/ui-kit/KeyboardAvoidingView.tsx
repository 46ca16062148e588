import type {PropsWithChildren} from 'react';
import {KeyboardAvoidingView as PlatformView, StyleSheet} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

/** Lifts its content above the keyboard on iPhones. Android makes room by itself. */
export const KeyboardAvoidingView = ({children}: PropsWithChildren) => (
  <PlatformView
    behavior="padding"
    enabled={DeviceMetrics.isIOS}
    keyboardVerticalOffset={topBarHeight()}
    style={styles.fill}
  >
    {children}
  </PlatformView>
);

/** What lies above the view: status bar and top bar. */
const topBarHeight = () => {
  if (!DeviceMetrics.isIOS) return 0;
  return DeviceMetrics.isIPhoneXFamily ? 88 : 64;
};

const styles = StyleSheet.create({fill: {flex: 1}});
