/*
 * Drives the app's calendar in a page 360 pixels wide and compares what it shows with the data of
 * a demo site. Entries are written straight to the site, past the app, so the app learns of them
 * only by fetching. The tests provoke that by logging in, by sending the app to the background and
 * back, or by pressing its retry button. They then wait for texts to appear or to be detached.
 */
import {addActivity} from './addActivity';
import {drag} from './drag';
import {usePhone} from './usePhone';

const stage = usePhone({phone: {width: 360}});
const {shown, text, press} = stage;

/** Adds a call today at noon, in the site's time zone. */
const addCall = (subject: string) =>
  addActivity(stage.site, {
    subject,
    activity_type_id: '2',
    activity_date_time: `${new Date().toISOString().slice(0, 10)} 12:00:00`,
  });

it('opens an entry, changes the month, and follows changes on the site', async () => {
  const call = addCall('Call the choir');
  const page = await stage.logIn();
  await text('Call the choir').waitFor();
  // Kept so that the same day can be found again once the month has been left and re-entered.
  const day = await page.getByRole('radio', {name: /, Activities/, checked: true}).getAttribute('aria-label');
  // The first view of the calendar must cost a single request; this is checked before any
  // navigation could add more.
  expect(stage.site.requests.filter(({query}) => query.entity === 'FernhopCalendar')).toHaveLength(1);
  await text('Call the choir').click();
  await text('Activity details').waitFor();
  await stage.phone.pressBack();
  await text('Call the choir').waitFor();

  const title = await shown('calendar.monthTitle').textContent();
  await shown('calendar.next').click();
  expect(await shown('calendar.monthTitle').textContent()).not.toBe(title);
  await text('Call the choir').waitFor({state: 'detached'});
  // A drag of 200 pixels to the right is the counterpart of the next button: it must lead back to
  // the month whose title was saved.
  await drag(page, {x: 100, y: 250}, {x: 300, y: 250});
  expect(await shown('calendar.monthTitle').textContent()).toBe(title);
  // After a shorter month, an earlier day is selected.
  await page.getByRole('radio', {name: day!}).click();
  await text('Call the choir').waitFor();

  stage.site.site.tables.change('Activity', call, {subject: 'Write to the choir'});
  await stage.phone.toBackground();
  await stage.phone.toForeground();
  await text('Write to the choir').waitFor();
});

it('keeps scrolling without an end, and keeps its place when something above changes', async () => {
  const page = await stage.logIn();
  const agenda = shown('calendar.agenda');
  await agenda.waitFor();
  const now = new Date();
  // The day is left out, so it is the 1st, and months past December run into the next year:
  // October (9) plus 5 is month 14, which is March.
  const monthIn = (months: number) =>
    new Date(now.getFullYear(), now.getMonth() + months).toLocaleString('en', {month: 'long', year: 'numeric'});
  const isThere = async () => (await shown('calendar.monthTitle').textContent()) === monthIn(5);
  // Scrolls in small steps with pauses, so that the list can extend itself and the title can
  // follow. Nothing but the test's time limit ends the loop if the month is never reached.
  while (!(await isThere())) {
    await agenda.evaluate((list) => list.scrollBy(0, 400));
    await page.waitForTimeout(50);
  }

  const topDay = () =>
    agenda.evaluate((list) => {
      const {left, top} = list.getBoundingClientRect();
      return document.elementFromPoint(left + 30, top + 30)?.textContent;
    });
  const before = await topDay();
  const height = () => agenda.evaluate((list) => list.scrollHeight);
  // Must be measured before the calls are added, because a changed height is the sign that the new
  // entries have been rendered.
  const heightBefore = await height();
  ['Call the choir', 'Call the baker', 'Call the band'].forEach(addCall);
  await stage.phone.toBackground();
  await stage.phone.toForeground();
  while ((await height()) === heightBefore) await page.waitForTimeout(50);
  // Leaves time for a late jump of the list, which the comparison below would otherwise miss.
  await page.waitForTimeout(200);
  expect(await topDay()).toBe(before);
  expect(await isThere()).toBe(true);
});

it('shows only the selected kinds of entries', async () => {
  addCall('Call the choir');
  await stage.logIn();
  await text('Call the choir').waitFor();
  await press('calendar.nav-filter-button');
  // The call is an activity, so choosing events alone must hide it.
  await text('Events').click();
  await press('CalendarFilter.applyButton');
  await text('Call the choir').waitFor({state: 'detached'});
  await press('calendar.nav-filter-button');
  await press('CalendarFilter.clearButton');
  await text('Call the choir').waitFor();
});

it("doesn't show days as free if they couldn't be fetched", async () => {
  await stage.switchOn();
  stage.site.next({entity: 'FernhopCalendar', answer: 'nothing', times: 0});
  await stage.logIn();
  await shown('calendar.retryButton').waitFor();
  // Lifts the failing answer only after the retry button has appeared; otherwise the calendar
  // might load before the failure was seen.
  stage.site.reset();
  addCall('Call the choir');
  await press('calendar.retryButton');
  await text('Call the choir').waitFor();
  await shown('calendar.retryButton').waitFor({state: 'detached'});
});

it("removes an archived activity from another contact's calendar", async () => {
  const {contactId} = stage.site.site.accountFor('member')!;
  const call = addCall('Call the choir');
  // Makes the call part of that contact's calendar, which is opened below.
  stage.site.site.tables.change('Activity', call, {assignee_contact_id: [contactId]});
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press(`ContactRow.${contactId}`);
  await press('HeaderButtonsRow.calendar');
  await text('Call the choir').click();
  await press('activities.nav-bar-delete-button');
  await stage.answer('Archive');
  await shown('calendar.agenda').waitFor();
  await text('Call the choir').waitFor({state: 'hidden'});
});
