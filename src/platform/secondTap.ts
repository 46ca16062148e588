import type {GestureResponderEvent} from 'react-native';

/** The second tap of a double tap comes within this many milliseconds, and this many points from the first. */
const SOON = 500;
const NEAR = 24;
/** The time limit if the first tap's position is unknown: shorter, as a quick tap on something else is ignored, too. */
const AT_ONCE = 300;

let last: {time: number; x: number; y: number; pressed: unknown} = {time: -Infinity, x: 0, y: 0, pressed: null};

/**
 * Whether a press is the second tap of an accidental double tap and hits something other than the first: a page that
 * has just opened or been uncovered, or a row that has moved. Such a press is to be ignored.
 */
export const isSecondTap = (event?: GestureResponderEvent): boolean => {
  const tap = event?.nativeEvent as {pageX?: number; pageY: number} | undefined;
  // Presses by keyboard or screen reader have no position.
  if (tap?.pageX === undefined) return false;
  const now = {time: performance.now(), x: tap.pageX, y: tap.pageY, pressed: event?.currentTarget};
  const since = now.time - last.time;
  const isNear = Number.isNaN(last.x)
    ? since < AT_ONCE
    : since < SOON && Math.hypot(now.x - last.x, now.y - last.y) < NEAR;
  const isSecond = isNear && now.pressed !== last.pressed;
  // Keep the first tap's time, so that further taps are only ignored for a moment.
  last = isSecond ? {...last, x: now.x, y: now.y} : now;
  return isSecond;
};

/** Called when the element that was tapped last has disappeared, as more taps may follow at its place. */
export const expectMoreTaps = () => {
  last = {...last, time: performance.now(), pressed: null};
};

/**
 * Called when something has disappeared that took taps at an unknown position, such as an alert: for a moment, any tap
 * may be a second one.
 */
export const expectSecondTap = () => {
  last = {time: performance.now(), x: NaN, y: NaN, pressed: null};
};
