import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from '../e2e/logIn';
import {writeStored} from '../e2e/storedEntry';
import {makeSavedContacts} from './savedContacts';
import {median, ms, switchOnSlowPhone, type SlowPhone} from './slowPhone';

const RUNS = 5;
export const ROW = '[data-testid="ProfileContacts"] [data-testid^="ContactRow."]';
const FOUND = '[data-testid="SearchModal"] [data-testid^="ContactRow."]';

/** Returns a function that returns the CPU time spent on the page since its last call, in milliseconds. */
const watchWork = async ({page}: SlowPhone) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable');
  let before = 0;
  return async () => {
    const {metrics} = await devTools.send('Performance.getMetrics');
    const total = metrics.find(({name}) => name === 'TaskDuration')!.value * 1000;
    const work = total - before;
    before = total;
    return work;
  };
};

/**
 * Opens the contacts with `count` of them stored. Online, the list would fetch its first page and drop the rest.
 * Offline, it keeps them all, and fetches all of them again when the connection is back.
 */
export const openLongList = async (phone: SlowPhone, site: DemoSite, count: number) => {
  const {page} = phone;
  await writeStored(page, 'contacts-data', await makeSavedContacts(site, count));
  await phone.open();
  const tab = page.getByRole('tab', {name: 'Contacts'});
  await tab.waitFor();
  await page.waitForTimeout(6000); // The start is measured elsewhere.
  await phone.longestTask();

  await phone.setOnline(false);
  await tab.click();
  await phone.untilRendered(ROW);
  const opening = await phone.longestTask();

  await phone.setOnline(true);
  await page.waitForTimeout(4000);
  const refetching = await phone.longestTask();
  return {opening, refetching};
};

const scrollToEnd = ({page}: SlowPhone) =>
  page
    .locator(ROW)
    .last()
    .evaluate((row) => {
      let list: Element = row;
      while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      list.scrollTop = list.scrollHeight;
    });

const addPages = async (phone: SlowPhone) => {
  const workSince = await watchWork(phone);
  const work: number[] = [];
  const longestTasks: number[] = [];
  // The first run doesn't count: its code hasn't been compiled yet.
  for (let i = 0; i <= RUNS; i++) {
    await phone.longestTask();
    await workSince();
    await scrollToEnd(phone);
    await phone.page.waitForTimeout(1500);
    if (i > 0) {
      work.push(await workSince());
      longestTasks.push(await phone.longestTask());
    }
  }
  return {work: median(work), longestTask: median(longestTasks)};
};

const pressKeys = async (phone: SlowPhone) => {
  const {page} = phone;
  await page.getByTestId('page-fernhop.contacts.Contacts').getByTestId('NavBarSearchButton').click();
  await phone.untilRendered(FOUND);
  const longestTasks: number[] = [];
  for (const key of 'anna b') {
    await page.waitForTimeout(600);
    await phone.longestTask();
    await page.keyboard.press(key === ' ' ? 'Space' : key);
    longestTasks.push(await phone.longestTask());
  }
  return median(longestTasks);
};

/** Measures the contact list and the search with thousands of contacts loaded. */
export const measureContacts = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: 5400, site: 'private'});
  const phone = await switchOnSlowPhone();
  try {
    await logIn(phone, site);
    await phone.toBackground();
    await phone.page.waitForTimeout(1000);

    await openLongList(phone, site, 100);
    const short = await addPages(phone);
    const {opening, refetching} = await openLongList(phone, site, 5000);
    const long = await addPages(phone);
    const key = await pressKeys(phone);
    return [
      ['Opening the list with 5000 contacts, longest task', `${ms(opening)} (goal 100 ms)`],
      ['Re-fetching 5000 contacts, longest task', `${ms(refetching)} (goal 100 ms)`],
      ['Page added to 100 contacts, work', ms(short.work)],
      ['Page added to 5000 contacts, work', `${ms(long.work)} (${(long.work / short.work).toFixed(2)} times; goal 1)`],
      ['Page added to 5000 contacts, longest task', `${ms(long.longestTask)} (goal 50 ms)`],
      ['Key pressed in the search, longest task', `${ms(key)} (goal 50 ms)`],
    ];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
