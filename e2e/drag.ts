/*
 * Imitates a finger with raw touch events, sent over a DevTools session that lasts for one drag.
 */
import type {Page} from 'playwright-core';

export type Point = {x: number; y: number};

/** Drags with one finger, in ten steps. */
export const drag = async (page: Page, from: Point, to: Point) => {
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    devTools.send('Input.dispatchTouchEvent', {type, touchPoints});
  const steps = 10;
  await touch('touchStart', from);
  // Counts from 1, so the tenth move lands exactly on `to`: from 300 to 500 it goes 320, 340 and
  // so on.
  for (let step = 1; step <= steps; step++) {
    const share = step / steps;
    await touch('touchMove', {x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share});
  }
  await touch('touchEnd');
  await devTools.detach();
};
