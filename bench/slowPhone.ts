import {switchOnPhone, type Phone} from '../e2e/phone';

export type SlowPhone = Phone & {
  /** Resolves when the selector is drawn, with the milliseconds since the page was opened. */
  untilRendered: (selector: string) => Promise<number>;
  /** Returns how long the longest task since the last call has blocked the app, in milliseconds. */
  longestTask: () => Promise<number>;
};

declare global {
  interface Window {
    longTasks: number[];
  }
}

/** A phone whose processor is four times slower than this machine's. */
export const switchOnSlowPhone = async (): Promise<SlowPhone> => {
  const phone = await switchOnPhone();
  const {page} = phone;
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
  await page.addInitScript(() => {
    window.longTasks = [];
    new PerformanceObserver((list) =>
      window.longTasks.push(...list.getEntries().map(({duration}) => duration)),
    ).observe({
      type: 'longtask',
      buffered: true,
    });
  });

  return {
    ...phone,
    untilRendered: (selector) =>
      page.evaluate(
        (wanted) =>
          new Promise<number>((resolve) => {
            const look = () =>
              document.querySelector(wanted) ? resolve(performance.now()) : requestAnimationFrame(look);
            look();
          }),
        selector,
      ),
    longestTask: async () => {
      // The observer is notified a little after a task's end.
      await page.waitForTimeout(200);
      return page.evaluate(() => Math.max(0, ...window.longTasks.splice(0)));
    },
  };
};

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
export const ms = (value: number) => `${Math.round(value)} ms`;
