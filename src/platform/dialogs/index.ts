import {requireNativeModule} from 'expo';
import {Alert} from 'react-native';

import {queue} from './queue';
import type {Dialogs} from './types';

/** React Native can't close an alert, so the module in `native/phone` does it. */
const closeAlert = () => requireNativeModule<{close(): void}>('OpenAlert').close();

export const dialogs: Dialogs = {
  ...queue((title, message, buttons, {cancelable = false, onDismiss} = {}) => {
    Alert.alert(title, message, buttons, {cancelable, onDismiss});
    return closeAlert;
  }),
  pressBack: () => false,
};
