import {schedule} from '.';

const MAX_BLOCKING_MS = 12;

/**
 * For long loops: `await pace()` in every round pauses once the loop has blocked the app for 12 ms, which is too short
 * to be noticed when tapping or scrolling.
 */
export const createPacer = () => {
  let blockedSince = performance.now();
  return async () => {
    if (performance.now() - blockedSince < MAX_BLOCKING_MS) return;
    await schedule.pause();
    blockedSince = performance.now();
  };
};
