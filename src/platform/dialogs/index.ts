import {Alert} from 'react-native';

import {holding} from './holding';
import type {Dialogs} from './types';

/** React Native can't take an alert off the screen. */
const stay = () => undefined;

const held = holding((title, message, buttons, {cancelable = false, onDismiss} = {}) => {
  Alert.alert(title, message, buttons, {cancelable, onDismiss});
  return stay;
});

export const dialogs: Dialogs = {...held, takesBack: () => false};
