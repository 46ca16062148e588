import {Dimensions, Keyboard as NativeKeyboard, Platform, TextInput, type KeyboardMetrics} from 'react-native';

import type {Keyboard} from './types';

const events = {
  willShow: 'keyboardWillShow',
  didShow: 'keyboardDidShow',
  willHide: 'keyboardWillHide',
  didHide: 'keyboardDidHide',
} as const;

const findTop = ({height, screenY}: KeyboardMetrics) => {
  // A floating keyboard covers nothing.
  if (height <= 0) return Infinity;
  // On Android this is a position on the screen, where the lower app in split screen begins further down.
  return Platform.OS === 'android' ? Math.min(screenY, Dimensions.get('window').height - height) : screenY;
};

export const keyboard: Keyboard = {
  subscribe: (event, listener) => {
    const subscription = NativeKeyboard.addListener(events[event], (movement) => {
      // On iPhones, animates the layout together with the keyboard.
      NativeKeyboard.scheduleLayoutAnimation(movement);
      listener(findTop(movement.endCoordinates));
    });
    return () => subscription.remove();
  },
  dismiss: () => NativeKeyboard.dismiss(),
  isInUse: () => Boolean(TextInput.State.currentlyFocusedInput()),
  measureField: (callback) =>
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => callback(y + height)),
  subscribeToKeys: () => () => {},
};
