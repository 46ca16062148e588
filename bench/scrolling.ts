import {startDemoSite} from '../demo-site/server';
import {drag} from '../e2e/drag';
import {logIn} from '../e2e/logIn';
import {openLongList, ROW} from './contacts';
import {ms, switchOnSlowPhone, type SlowPhone} from './slowPhone';

const ROWS = 2000;
const FLICKS = 40;

/** Flicks through the list and returns the milliseconds between the frames drawn meanwhile. */
const flickThrough = async ({page}: SlowPhone) => {
  const frames = await page.evaluateHandle(() => {
    const times: number[] = [];
    const next = (now: number) => {
      times.push(now);
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    return times;
  });
  for (let flick = 0; flick < FLICKS; flick++) {
    await drag(page, {x: 190, y: 650}, {x: 190, y: 250});
    await page.waitForTimeout(200); // The list keeps scrolling.
  }
  const times = await frames.evaluate((all) => [...all]);
  return times.slice(1).map((time, i) => time - times[i]);
};

/** Measures how smoothly a long list scrolls. */
export const measureScrolling = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: ROWS, site: 'private'});
  const phone = await switchOnSlowPhone();
  try {
    await logIn(phone, site);
    await phone.toBackground();
    await phone.page.waitForTimeout(1000);
    await openLongList(phone, site, ROWS);
    const lastRow = () => phone.page.locator(ROW).last().getAttribute('data-testid');
    const before = await lastRow();
    const frames = (await flickThrough(phone)).toSorted((a, b) => a - b);
    if ((await lastRow()) === before) throw new Error("The list hasn't scrolled.");
    const share = (part: number) => frames[Math.floor((frames.length - 1) * part)];
    return [
      [`Scrolling ${ROWS} contacts, 99 of 100 frames within`, `${ms(share(0.99))} (goal 50 ms)`],
      [`Scrolling ${ROWS} contacts, longest of ${frames.length} frames`, ms(share(1))],
    ];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
