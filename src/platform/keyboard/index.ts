import {Dimensions, Keyboard as NativeKeyboard, Platform, TextInput, type KeyboardMetrics} from 'react-native';

import type {Keyboard} from './types';

const events = {
  willShow: 'keyboardWillShow',
  didShow: 'keyboardDidShow',
  willHide: 'keyboardWillHide',
  didHide: 'keyboardDidHide',
} as const;

/** Android leaves its own bar out of the height, but the app's window reaches below that bar. */
const coveredHeight = ({height, screenY}: KeyboardMetrics) =>
  Platform.OS === 'android' && height ? Dimensions.get('window').height - screenY : height;

export const keyboard: Keyboard = {
  subscribe: (event, listener) => {
    const subscription = NativeKeyboard.addListener(events[event], (movement) => {
      // On an iPhone, what makes room for the keyboard glides along with it.
      NativeKeyboard.scheduleLayoutAnimation(movement);
      listener(coveredHeight(movement.endCoordinates));
    });
    return () => subscription.remove();
  },
  dismiss: () => NativeKeyboard.dismiss(),
  isInUse: () => Boolean(TextInput.State.currentlyFocusedInput()),
  measureField: (tell) =>
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => tell(y + height)),
  subscribeToKeys: () => () => {},
};
