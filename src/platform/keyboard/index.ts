import {Keyboard as NativeKeyboard, TextInput} from 'react-native';

import type {Keyboard} from './types';

const events = {
  willShow: 'keyboardWillShow',
  didShow: 'keyboardDidShow',
  willHide: 'keyboardWillHide',
  didHide: 'keyboardDidHide',
} as const;

export const keyboard: Keyboard = {
  subscribe: (event, listener) => {
    const subscription = NativeKeyboard.addListener(events[event], (movement) => {
      // On an iPhone, what makes room for the keyboard glides along with it.
      NativeKeyboard.scheduleLayoutAnimation(movement);
      const {height, screenY} = movement.endCoordinates;
      listener(height ? screenY : Infinity);
    });
    return () => subscription.remove();
  },
  dismiss: () => NativeKeyboard.dismiss(),
  isInUse: () => Boolean(TextInput.State.currentlyFocusedInput()),
  measureField: (tell) =>
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => tell(y + height)),
  subscribeToKeys: () => () => {},
};
