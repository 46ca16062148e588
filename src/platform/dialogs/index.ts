import {Alert} from 'react-native';

import type {Dialogs} from './types';

export const dialogs: Dialogs = {
  alert: (title, message, buttons, {cancelable = false, onDismiss} = {}) =>
    Alert.alert(title, message, buttons, {cancelable, onDismiss}),
};
