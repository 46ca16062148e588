import {startDemoSite} from '../demo-site/server';
import {logIn} from '../e2e/logIn';
import {writeStored} from '../e2e/storedEntry';
import {makeSavedContacts} from './savedContacts';
import {median, ms, switchOnSlowPhone, type SlowPhone} from './slowPhone';

const RUNS = 5;
const LOGIN = '[data-testid="page-fernhop.auth.Login"] input';
const TABS = '[role="tab"]';

const repeat = async (measure: () => Promise<number>) => {
  const times: number[] = [];
  for (let i = 0; i < RUNS; i++) times.push(await measure());
  return median(times);
};

/** Restarts the app and returns the milliseconds until it is usable. */
const start = async (phone: SlowPhone, selector: string) => {
  await phone.open();
  return phone.untilRendered(selector);
};

/** Resolves when the app has written the entry. Polling the entry would slow the app down and distort the result. */
const untilSaved = ({page}: SlowPhone, entry: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<void>((resolve) => {
        const {put} = IDBObjectStore.prototype;
        IDBObjectStore.prototype.put = function (value: unknown, name?: IDBValidKey) {
          if (name === wanted) this.transaction.addEventListener('complete', () => resolve());
          return put.call(this, value, name);
        };
      }),
    entry,
  );

const measureSaving = async (phone: SlowPhone) => {
  // Only slices that have changed are saved. Opening the contacts changes theirs: it sets the list's order.
  await phone.page.getByRole('tab', {name: 'Contacts'}).click();
  await phone.longestTask();
  const saved = untilSaved(phone, 'contacts-data');
  const began = Date.now();
  await phone.toBackground();
  await saved;
  const time = Date.now() - began;
  const longestTask = await phone.longestTask();
  await phone.toForeground();
  return {time, longestTask};
};

/** Measures opening, saving and restoring, with nothing stored and with thousands of contacts. */
export const measureStart = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: 5000, site: 'private'});
  const phone = await switchOnSlowPhone();
  try {
    const empty = await repeat(() => start(phone, LOGIN));
    await logIn(phone, site);
    await phone.toBackground();
    await phone.page.waitForTimeout(1000);
    const loggedIn = await repeat(() => start(phone, TABS));

    const figures: [string, string][] = [
      ['First usable screen, nothing saved', ms(empty)],
      ['First usable screen, logged in, no contacts saved', ms(loggedIn)],
    ];
    for (const count of [1000, 5000]) {
      await writeStored(phone.page, 'contacts-data', await makeSavedContacts(site, count));
      const full = await repeat(() => start(phone, TABS));
      const restoring = await phone.longestTask();
      const saving = await measureSaving(phone);
      figures.push(
        [`First usable screen, ${count} contacts saved`, `${ms(full)} (${(full / empty).toFixed(2)} times; goal 1.5)`],
        [`Longest task while starting with ${count}`, `${ms(restoring)} (goal 100 ms)`],
        [`Saving ${count} contacts`, `${ms(saving.time)}, longest task ${ms(saving.longestTask)} (goal 100 ms)`],
      );
    }
    return figures;
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
