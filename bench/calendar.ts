import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from '../e2e/logIn';
import {ms, switchOnSlowPhone} from './slowPhone';

const ENTRIES = 1000;
const ENTRY = '[data-testid="AgendaItem"]';

/** So many activities of the user's in the present month. */
const fillMonth = ({site}: DemoSite) => {
  const {contactId} = site.accountFor('staff')!;
  const month = new Date().toISOString().slice(0, 7);
  for (let i = 0; i < ENTRIES; i++) {
    const [day, hour] = [(i % 28) + 1, Math.floor(i / 28) % 24].map((number) => String(number).padStart(2, '0'));
    site.tables.add('Activity', {
      subject: `Visit ${i}`,
      activity_type_id: '1',
      activity_date_time: `${month}-${day} ${hour}:00:00`,
      status_id: '1',
      duration: '30',
      source_contact_id: contactId,
      assignee_contact_id: [contactId],
      target_contact_id: [],
      is_deleted: '0',
      is_test: '0',
      is_current_revision: '1',
    });
  }
};

/** The calendar with a full month. */
export const measureCalendar = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: 60, site: 'private'});
  fillMonth(site);
  const phone = await switchOnSlowPhone();
  const {page} = phone;
  try {
    await logIn(phone, site);
    await phone.untilDrawn(ENTRY);
    await page.waitForTimeout(5000);
    await phone.open();
    await phone.untilDrawn(ENTRY);
    await page.waitForTimeout(6000); // The start is measured elsewhere.
    await phone.longestStandstill();

    await page.getByRole('tab', {name: 'Contacts'}).click();
    await page.waitForTimeout(2000);
    await phone.longestStandstill();
    await page.getByRole('tab', {name: 'Calendar'}).click();
    const opening = await phone.longestStandstill();
    await page.getByTestId('calendar.next').click();
    await page.waitForTimeout(2000);
    const leafing = await phone.longestStandstill();
    await page.getByTestId('calendar.previous').click();
    const back = await phone.longestStandstill();
    return [
      [`Opening the calendar with ${ENTRIES} entries, standstill`, `${ms(opening)} (goal 100 ms)`],
      ['Leafing to the next month and back, standstill', `${ms(Math.max(leafing, back))} (goal 100 ms)`],
    ];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
