import type {GestureResponderEvent} from 'react-native';

/** The second tap of a hurried finger comes within so many milliseconds, and so many points beside the first. */
const SOON = 500;
const NEAR = 24;
/** Where nobody knows the place of the first, only so long: a quick press of something else would be lost, too. */
const AT_ONCE = 300;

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
  const since = now.time - last.time;
  const isNear = Number.isNaN(last.x)
    ? since < AT_ONCE
    : since < SOON && Math.hypot(now.x - last.x, now.y - last.y) < NEAR;
  const isSecond = isNear && now.pressed !== last.pressed;
  // That doesn't make the time longer: nobody has to wait for more than a moment.
  last = isSecond ? {...last, x: now.x, y: now.y} : now;
  return isSecond;
};

/** What took the taps at the place of the last one has gone, and more of them may follow. */
export const expectMoreTaps = () => {
  last = {...last, time: performance.now(), pressed: null};
};

/**
 * Something has gone that took taps and doesn't tell where, such as an alert: for a moment, whatever is tapped may be a
 * second one.
 */
export const expectSecondTap = () => {
  last = {time: performance.now(), x: NaN, y: NaN, pressed: null};
};
