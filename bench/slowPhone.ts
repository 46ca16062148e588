import {switchOnPhone, type Phone} from '../e2e/phone';

export type SlowPhone = Phone & {
  /** Ends with the milliseconds from the opening of the page until the selector was drawn. */
  untilDrawn: (selector: string) => Promise<number>;
  /** The longest time that the app stood still since it was last asked. */
  longestStandstill: () => Promise<number>;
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
    untilDrawn: (selector) =>
      page.evaluate(
        (wanted) =>
          new Promise<number>((end) => {
            const look = () => (document.querySelector(wanted) ? end(performance.now()) : requestAnimationFrame(look));
            look();
          }),
        selector,
      ),
    longestStandstill: async () => {
      // The observer hears of a task a little after its end.
      await page.waitForTimeout(200);
      return page.evaluate(() => Math.max(0, ...window.longTasks.splice(0)));
    },
  };
};

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
export const ms = (value: number) => `${Math.round(value)} ms`;
