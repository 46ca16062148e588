import {Alert} from 'react-native';

import {getRefusal} from './getRefusal';
import {holding} from './holding';
import type {Dialogs} from './types';

const open = new Set<() => void>();

const show: Dialogs['alert'] = (title, message, buttons = [{text: 'OK'}], {cancelable = false, onDismiss} = {}) => {
  const end = (then?: () => void) => () => {
    if (open.delete(refuse)) then?.();
  };
  const refuse = end(getRefusal(buttons, onDismiss));
  open.add(refuse);
  const shown = buttons.map((button) => ({...button, onPress: end(button.onPress)}));
  Alert.alert(title, message, shown, {cancelable, onDismiss: end(onDismiss)});
};

export const dialogs = holding(show, () => open.forEach((refuse) => refuse()));
