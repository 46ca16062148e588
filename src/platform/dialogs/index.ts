import {Alert} from 'react-native';

import type {Dialogs} from './types';

const open = new Set<() => void>();

export const dialogs: Dialogs = {
  alert: (title, message, buttons, {cancelable = false, onDismiss} = {}) => {
    const end = (then?: () => void) => () => {
      if (open.delete(dismiss)) then?.();
    };
    const dismiss = end(onDismiss);
    open.add(dismiss);
    const answers = buttons?.length ? buttons : [{text: 'OK'}];
    const shown = answers.map((button) => ({...button, onPress: end(button.onPress)}));
    Alert.alert(title, message, shown, {cancelable, onDismiss: dismiss});
  },
  dismissAll: () => open.forEach((dismiss) => dismiss()),
};
