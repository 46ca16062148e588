import {Alert} from 'react-native';

import {holding} from './holding';

/** React Native can't take an alert off the screen. */
const stay = () => undefined;

export const dialogs = holding((title, message, buttons, {cancelable = false, onDismiss} = {}) => {
  Alert.alert(title, message, buttons, {cancelable, onDismiss});
  return stay;
});
