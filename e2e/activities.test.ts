/*
 * Tests the app's activities from login to the record that the site stores: creating, changing,
 * archiving and filtering them, and showing a description that contains hostile HTML. The tests
 * share one `stage`, which offers the phone's page and the demo site behind it. Most put an
 * activity of their own into the site's tables before they log in, then work through the screens
 * and compare the result with the tables. Failures of the site are ordered with `stage.site.next`
 * just before the step that should meet them.
 */
import {addActivity} from './addActivity';
import {until} from './until';
import {usePhone} from './usePhone';

const stage = usePhone({phone: {width: 360}});
const {shown, text, press, type, answer} = stage;

/**
 * A function, because `reset` gives the site a new tables object: a reference kept from before
 * would show old records.
 */
const tables = () => stage.site.site.tables;
/**
 * Gives undefined if no activity has this subject, which the test for archiving relies on.
 */
const stored = (subject: string) => tables().where('Activity', 'subject', subject)[0];

/**
 * Contains markup, so that a change of the title alone would be noticed if it lost the formatting.
 */
const FORMATTED = '<p>Bring the <b>big</b> pot.</p>';

/** Adds an activity of the user, far enough in the future to be first in the list. */
const addCooking = (details = FORMATTED) => {
  const {contactId} = stage.site.site.accountFor('staff')!;
  // The activity is about somebody other than the user, so that it can be opened from that
  // contact's page too.
  const other = tables()
    .all('Contact')
    .find(({id}) => id !== contactId)!;
  return addActivity(stage.site, {
    subject: 'Cook for the choir',
    activity_date_time: '2090-05-03 18:30:00',
    details,
    duration: '90',
    location: 'Kitchen',
    target_contact_id: [other.id],
  });
};

/**
 * The type follows the second parameter of `logIn`, so the two can't drift apart.
 */
const openActivities = async (options?: Parameters<typeof stage.logIn>[1]) => {
  const page = await stage.logIn('staff', options);
  await page.getByRole('tab', {name: 'Activities'}).click();
  return page;
};

const pick = async (field: string, value: string) => {
  await press(`CreateActivity.start.${field}`);
  await shown('DateTimePicker.input').fill(value);
  await shown('DateTimePicker.confirm').click();
};

it('creates an activity, after checks of its fields, at the time that the user means', async () => {
  // A time zone other than the site's, and a day after the next change to or from summer time.
  const page = await openActivities({timezoneId: 'America/New_York'});
  await press('activities.nav-bar-add-button');
  const save = () => press('CreateActivity.doneButton');
  // Saving the empty form starts a chain: the title is asked for first, then the date, then the
  // type. Each step below fills in one and expects the next message.
  await save();
  await text('Please enter at least 4 characters for activity title').waitFor();
  // The spaces around the title must be gone in the stored record, or `stored` would not find it
  // below.
  await type('CreateActivity.name', ' Water the garden ');
  await save();
  await text('Please select activity date').waitFor();
  // `getMonth` counts from 0, so January to June choose July, and July to December choose January.
  const month = new Date().getMonth() < 6 ? '07' : '01';
  await pick('date', `2090-${month}-03`);
  await pick('time', '10:00');
  await text('Please select activity date').waitFor({state: 'detached'});
  await save();
  await text('Please select activity type').waitFor();
  await shown('CreateActivity.typePicker').selectOption({label: 'Volunteering'});
  await shown('CreateActivity.statusTitle').selectOption({label: 'Scheduled'});
  await type('CreateActivity.duration', '45 min');
  await press('RenderPriority.Urgent');
  await press('CreateActivity.assignees.addButton');
  await page.getByPlaceholder(/Find/).fill('Hughes');
  await text('Kwame Hughes').click();
  await text('Kwame Hughes').waitFor();
  await save();
  await text('Activity created').waitFor();
  await text('Back to activities page').click();

  // The app shows the time as the user typed it, although the record holds the site's time.
  await text(`${month}/03/2090, 10:00 AM`).waitFor();
  const phoneHours = await page.evaluate(() => -new Date().getTimezoneOffset() / 60);
  // Reading 10:00 as UTC makes it plain clock time, which can be shifted by the difference between
  // site and phone. If the phone is at -4 hours, 5.5 + 4 = 9.5 hours are added and the record has
  // 19:30 on the same day; at -5 hours it has 20:30. The phone's offset is that of today, not of
  // the activity's date.
  const siteTime = new Date(Date.parse(`2090-${month}-03T10:00Z`) + (5.5 - phoneHours) * 3_600_000);
  expect(stored('Water the garden')).toMatchObject({
    activity_date_time: siteTime.toISOString().slice(0, 19).replace('T', ' '),
    activity_type_id: '7',
    status_id: '1',
    priority_id: '1',
    duration: '45',
    assignee_contact_id: [stage.site.site.accountFor('member')!.contactId],
    source_contact_id: stage.site.site.accountFor('staff')!.contactId,
  });
});

it("changes an activity's status and title, and nothing that the form doesn't show", async () => {
  // A copy, so that what happens to the stored record later can't change the values expected at
  // the end.
  const activity = {...addCooking()};
  await openActivities({os: 'ios'});
  await text('Cook for the choir').click();
  const changeStatus = async () => {
    await press('StatusRow.actionsButton');
    await text('Left Message').click();
    await stage.page.getByRole('button', {name: 'Change', exact: true}).click();
  };
  // A change of status is sent as a `create` too. This refuses the first attempt; the second goes
  // through.
  stage.site.next({entity: 'Activity', action: 'create', answer: 'error', message: 'Not now'});
  await changeStatus();
  await text('Not now').waitFor();
  await answer('OK');
  await answer('No'); // Whether a report may be sent.
  await changeStatus();
  await shown('StatusRow.title').filter({hasText: 'Left Message'}).waitFor();

  await press('activities.nav-bar-edit-button');
  // Four characters, the shortest title that the form accepts.
  await type('CreateActivity.name', 'Cook');
  await press('CreateActivity.doneButton');
  await text('Activity updated').waitFor();
  await text('Back to activity details page').click();
  await shown('activities.ActivityDatails.Container').getByText('Cook', {exact: true}).waitFor();
  // The time of the change is left out of the comparison. All other fields must be as before,
  // including those that the form has no input for.
  const {modified_date: _, ...now} = stored('Cook');
  expect(now).toEqual({...activity, subject: 'Cook', status_id: '4'});
});

it("updates all lists when a contact's activity is changed or archived", async () => {
  const [other] = addCooking().target_contact_id ?? [];
  const page = await openActivities();
  // This page stays open in the Activities tab while the same activity is changed by way of the
  // contact.
  await text('Cook for the choir').click();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press(`ContactRow.${other}`);
  await press('HeaderButtonsRow.more');
  await press('MoreFeaturesModal.activities');
  await text('Cook for the choir').click();
  await press('StatusRow.actionsButton');
  await text('Left Message').click();
  await page.getByRole('button', {name: 'Change', exact: true}).click();
  await shown('StatusRow.title').filter({hasText: 'Left Message'}).waitFor();
  // Returns to the contact's list, which must show the new status as well.
  await stage.phone.pressBack();
  await shown('ActivityItem.status').first().filter({hasText: 'Left Message'}).waitFor();

  await text('Cook for the choir').click();
  await press('activities.nav-bar-delete-button');
  await answer('Archive');
  await text('Cook for the choir').waitFor({state: 'hidden'});
  await press('back');
  await page.getByRole('tab', {name: 'Activities'}).click();
  // The tab was left on the page of the activity that is now archived. It has to be back at the
  // list, without a message about a missing record.
  await shown('ActivitiesScreen').waitFor();
  expect(await page.getByTestId('dialog').count()).toBe(0);
});

it('archives an activity, and says when the site has refused', async () => {
  addCooking();
  await openActivities();
  await text('Cook for the choir').click();
  const archive = async () => {
    await press('activities.nav-bar-delete-button');
    // Back doesn't close the page while a question is open.
    await stage.phone.pressBack();
    await answer('Archive');
  };
  // Only the first deletion is refused. After its messages are answered, the activity must still
  // be open, so that it can be archived again.
  stage.site.next({entity: 'Activity', action: 'delete', answer: 'error', message: 'Not now'});
  await archive();
  await text('Error deleting activity. Please try again.').waitFor();
  await answer('OK');
  await answer('No'); // Whether a report may be sent.
  await archive();
  await shown('ActivitiesScreen').waitFor();
  await text('Cook for the choir').waitFor({state: 'detached'});
  expect(stored('Cook for the choir')).toBeUndefined();
});

it('filters the list, and says when nothing matches', async () => {
  addCooking();
  await openActivities();
  await press('activities.nav-filter-button');
  // The two words are not next to each other in the title, and differ from it in case.
  await type('activities.Filter.term', 'cook choir');
  await press('activities.Filter.applyButton');
  await text('Cook for the choir').waitFor();
  expect(await shown('ActivityItem.name').count()).toBe(1);

  await press('activities.nav-filter-button');
  await text('Interview').click();
  await press('activities.Filter.applyButton');
  await text('Change search criteria').click();
  await press('activities.Filter.clearButton');
  // Waiting for a fourth entry shows that the whole list is back, not just the activity that
  // matched before.
  await shown('ActivityItem.name').nth(3).waitFor();
});

it('sends nothing that is typed into a description, such as an e-mail that asks for a password', async () => {
  const {url, requests} = stage.site;
  // The form, the font, the frame and the refresh all point to the demo site, whose list of
  // requests would show it if one of them got through.
  const form = `<form action="${url}/stolen"><input name="password"><button>Log in</button></form>`;
  const font = `<style>@font-face {font-family: k; src: url(${url}/stolen)} input {font-family: k !important}</style>`;
  const otherPages = `<iframe src="${url}/stolen"></iframe><meta http-equiv="refresh" content="0; url=${url}/stolen">`;
  // The filler adds 600 characters, so that the description is long enough to be cut off and
  // opened with "See more".
  addCooking(form + font + otherPages + 'Long. '.repeat(100));
  const page = await openActivities();
  await text('Cook for the choir').click();
  await text('See more').click();
  const html = await shown('global.description').getAttribute('srcdoc');
  // Opened outside the browser's sandboxed frame, as on phones: the frame would block the form anyway.
  const phone = await page.context().newPage();
  const refused: string[] = [];
  // The browser reports what a content security policy blocks on the console, with the name of the
  // rule. The listener must be there before the content is set, or early reports would be lost.
  phone.on('console', (message) => refused.push(message.text()));
  await phone.setContent(html!);
  await phone.getByRole('textbox').fill('secret');
  // The form is meant to be blocked, so the click must not wait for a page to load.
  await phone.getByRole('button').click({noWaitAfter: true});
  for (const rule of ['style-src', 'frame-src', 'form-action']) await until(() => refused.join().includes(rule));
  // `splice(0)` also empties the list, so these two expected errors don't remain in it.
  expect(stage.phone.errors.splice(0)).toHaveLength(2);
  expect(requests.filter(({path}) => path === '/stolen')).toEqual([]);
});
