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
    const subscription = NativeKeyboard.addListener(events[event], ({endCoordinates}) =>
      listener(endCoordinates.height),
    );
    return () => subscription.remove();
  },
  dismiss: () => NativeKeyboard.dismiss(),
  measureField: (tell) =>
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => tell(y + height)),
  subscribeToKeys: () => () => {},
};
