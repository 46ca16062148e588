import {schedule} from '.';

const LONGEST_TURN = 12;

/**
 * For long loops: `await pace()` in every round pauses when the loop has kept the app to itself for 12 ms, which is
 * short enough for a tap or a scrolling list not to notice.
 */
export const createPacer = () => {
  let turnBegan = performance.now();
  return async () => {
    if (performance.now() - turnBegan < LONGEST_TURN) return;
    await schedule.pause();
    turnBegan = performance.now();
  };
};
