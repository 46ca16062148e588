import {startDemoSite, type DemoSite} from '../demo-site/server';
import {addActivity} from '../e2e/addActivity';
import {logIn} from '../e2e/logIn';
import {ms, switchOnSlowPhone} from './slowPhone';

const ENTRIES = 1000;
const ENTRY = '[data-testid="AgendaItem"]';

/** Adds `ENTRIES` activities of the user in the current month. */
const fillMonth = (site: DemoSite) => {
  const month = new Date().toISOString().slice(0, 7);
  for (let i = 0; i < ENTRIES; i++) {
    const [day, hour] = [(i % 28) + 1, Math.floor(i / 28) % 24].map((number) => String(number).padStart(2, '0'));
    addActivity(site, {subject: `Visit ${i}`, activity_date_time: `${month}-${day} ${hour}:00:00`});
  }
};

/** Measures the calendar with a full month. */
export const measureCalendar = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: 60, site: 'private'});
  fillMonth(site);
  const phone = await switchOnSlowPhone();
  const {page} = phone;
  try {
    await logIn(phone, site);
    await phone.untilRendered(ENTRY);
    await page.waitForTimeout(5000);
    await phone.open();
    await phone.untilRendered(ENTRY);
    await page.waitForTimeout(6000); // The start is measured elsewhere.
    await phone.longestTask();

    await page.getByRole('tab', {name: 'Contacts'}).click();
    await page.waitForTimeout(2000);
    await phone.longestTask();
    await page.getByRole('tab', {name: 'Calendar'}).click();
    const opening = await phone.longestTask();
    await page.getByTestId('calendar.next').click();
    await page.waitForTimeout(2000);
    const next = await phone.longestTask();
    await page.getByTestId('calendar.previous').click();
    const back = await phone.longestTask();
    return [
      [`Opening the calendar with ${ENTRIES} entries, longest task`, `${ms(opening)} (goal 100 ms)`],
      ['Changing the month and back, longest task', `${ms(Math.max(next, back))} (goal 100 ms)`],
    ];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
