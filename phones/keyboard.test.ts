import {DeviceEventEmitter, Dimensions, Platform, type KeyboardMetrics} from 'react-native';

import {keyboard} from '../src/platform/keyboard';

const isAndroid = Platform.OS === 'android';

const whereItBegins = (place: Partial<KeyboardMetrics>) => {
  const listener = jest.fn<void, [number]>();
  const stop = keyboard.subscribe('didShow', listener);
  DeviceEventEmitter.emit('keyboardDidShow', {duration: 0, easing: 'keyboard', endCoordinates: place});
  stop();
  return listener.mock.lastCall?.[0];
};

test.each([
  ["the window fills the screen, with the phone's bar below the keyboard", 800, {screenY: 500, height: 252}, 500],
  // iOS reports the position in the window, Android that on the screen.
  ['the window is below another one, in split screen', 400, {screenY: isAndroid ? 500 : 100, height: 300}, 100],
  ['nowhere if the keyboard floats', 800, {screenY: 752, height: -48}, Infinity],
])(`on ${Platform.OS}, the app knows where in its window the keyboard begins: %s`, (_, height, place, top) => {
  Dimensions.set({window: {width: 400, height, scale: 3, fontScale: 1}});
  expect(whereItBegins(place)).toBe(top);
});
