import type {GestureResponderEvent} from 'react-native';

/** The second tap of a hurried finger comes within so many milliseconds, and so many points beside the first. */
const SOON = 500;
const NEAR = 24;

let last: {time: number; x: number; y: number; pressed: unknown} = {time: -Infinity, x: 0, y: 0, pressed: null};

/**
 * A hurried finger taps twice, and by the second tap something else may stand below it: a page that has just opened, what
 * lay under one that has closed, a row that has moved. None of that was meant.
 */
export const isSecondTap = (event?: GestureResponderEvent): boolean => {
  const tap = event?.nativeEvent as {pageX?: number; pageY: number; detail?: number} | undefined;
  // Keyboards and screen readers press without a finger.
  if (tap?.pageX === undefined || tap.detail === 0) return false;
  const now = {time: performance.now(), x: tap.pageX, y: tap.pageY, pressed: event?.currentTarget};
  const isNear = !(Math.hypot(now.x - last.x, now.y - last.y) >= NEAR);
  if (now.pressed !== last.pressed && isNear && now.time - last.time < SOON) return true;
  last = now;
  return false;
};

/**
 * Something has gone that took taps and doesn't tell where, such as an alert: for a moment, whatever is tapped may be a
 * second one.
 */
export const expectSecondTap = () => {
  last = {time: performance.now(), x: NaN, y: NaN, pressed: null};
};
