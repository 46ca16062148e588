/*
 * These tests cover push messages, from their display to the record that a tap opens, and the
 * reports of server errors. A simulated push service is put into the page before the app loads;
 * the tests then call it as the phone would, either while the app runs or with a message that
 * starts it. Its list of shown messages and the crash log are read back from the page. The phone
 * is switched on before each test, because the service must be added to a page before the login.
 */
import {until} from './until';
import {usePhone} from './usePhone';

/**
 * The entity and the id in data decide which record is opened. Tests that need another record copy
 * the message and replace data.
 */
const message = {id: '1', title: 'New relationship', body: 'Ann', data: {entity: 'Relationship', id: '5'}};

const stage = usePhone({site: {contacts: 40}, phone: {width: 360, height: 640}});
beforeEach(() => stage.switchOn());

/**
 * Only a visible page counts, as being in the document isn't enough to show that the tap has led
 * there.
 */
const relationships = () => stage.page.getByTestId('page-fernhop.relationships.Relationships').filter({visible: true});

/** Gives the app a push service like a phone's, with this state. */
const bringPush = (state: object) =>
  stage.page.addInitScript((push) => {
    // The script runs at each load before the app's own scripts, so it has no effect on a page
    // that is already open. The given state comes last and therefore wins over the defaults:
    // {initial: message} adds a message, while {} leaves a service that is available and
    // permitted.
    Object.assign(window, {fernhopPlatform: {push: {isAvailable: true, permission: 'granted', ...push}}});
  }, state);

test('a message is shown while the app is open, and a tap on it opens its record above any page', async () => {
  await bringPush({});
  await stage.logIn();
  await stage.page.getByTestId('ProfileContacts').waitFor({state: 'attached'});
  // The function runs in the browser, where the variables of this file don't exist, so the message
  // is passed as an argument.
  await stage.page.evaluate((sent) => window.fernhopPlatform.push.receive(sent), message);
  expect(
    await stage.page.evaluate(() => window.fernhopPlatform.push.shown.map(({title}: {title: string}) => title)),
  ).toEqual(['New relationship']);

  await stage.page.evaluate((sent) => window.fernhopPlatform.push.open(sent), message);
  await relationships().waitFor();
});

test('a logout removes the messages that the phone still shows', async () => {
  await bringPush({});
  await stage.logIn();
  await stage.page.evaluate((sent) => window.fernhopPlatform.push.receive(sent), message);
  // The user doesn't log out by hand: the app finds the key revoked when it comes back to the
  // foreground.
  stage.site.site.revokeKeys('staff');
  await stage.phone.toBackground();
  await stage.phone.toForeground();
  await stage.page.getByTestId('auth.fieldLabels.login').waitFor();
  await until(() => stage.page.evaluate(() => window.fernhopPlatform.push.shown.length === 0));
});

test('a tapped message asks before it leaves a form', async () => {
  await bringPush({});
  const page = await stage.logIn();
  await stage.shown('AgendaItem').first().waitFor();
  await stage.press('calendar.nav-add-button');
  await stage.type('CreateActivity.name', 'Call the choir');
  // Used twice on the same form, once for each answer. After 'Cancel' the typed name must still be
  // there, and the second tap must ask again.
  const open = () =>
    page.evaluate((sent) => window.fernhopPlatform.push.open(sent), {...message, data: {entity: 'Activity', id: '1'}});
  await open();
  await stage.answer('Cancel');
  expect(await stage.shown('CreateActivity.name').inputValue()).toBe('Call the choir');
  await open();
  await stage.answer('Leave');
  await stage.shown('activities.ActivityDatails.Container').waitFor();
});

test('a message that starts the app opens its record', async () => {
  await stage.logIn();
  // The message is added after the login, so that it meets an app with a user already logged in.
  // It takes effect when the app is opened anew in the next step.
  await bringPush({initial: message});
  await stage.phone.open();
  await relationships().waitFor();
});

test.each([
  ['Case', 'while it runs', 'cases.CaseDetails'],
  ['Case', 'when it starts', 'cases.CaseDetails'],
  ['Event', 'when it starts', 'EventDetails'],
  ['Participant', 'while it runs', 'EventsList.all'],
])('a message opens a record whose feature has no tab: %s, %s', async (entity, when, page) => {
  const sent = {...message, data: {entity, id: '1'}};
  const starts = when === 'when it starts';
  // A running app needs the push service from its start, that is, before the login. For the other
  // case it is added later, together with the message that starts the app.
  if (!starts) await bringPush({});
  await stage.logIn();
  if (starts) {
    await bringPush({initial: sent});
    await stage.phone.open();
  } else {
    await stage.page.evaluate((push) => window.fernhopPlatform.push.open(push), sent);
  }
  await stage.shown(page).waitFor();
  // Pages lie above one another, so more than one Back button can match. The last one in the
  // document is taken.
  await stage.page.getByRole('button', {name: 'Back', exact: true}).filter({visible: true}).last().click();
  await stage.shown(page).waitFor({state: 'detached'});
});

test('a case that a message has opened is hidden once the user may no longer see cases', async () => {
  await bringPush({});
  await stage.logIn();
  const sent = {...message, data: {entity: 'Case', id: '1'}};
  await stage.page.evaluate((push) => window.fernhopPlatform.push.open(push), sent);
  await stage.shown('cases.CaseDetails').waitFor();
  // The new role grants whatever doesn't begin with 'case.', so the user loses the cases but stays
  // logged in. The app takes notice when it returns to the foreground.
  stage.site.site.accountFor('staff')!.role = {grants: (permission) => !permission.startsWith('case.')};
  await stage.phone.toBackground();
  await stage.phone.toForeground();
  await stage.text('Permission required').waitFor();
});

// With 'Yes' the report also contains data and the request. With 'No' the pattern is bound at both
// ends, so nothing may follow the code and the message.
test.each([
  ['Yes', / Data: .+ Request: .*"entity":"Contact"/],
  ['No', /^Code: 42\. Message: Out of order\.$/],
])('a server error is reported as the user wishes: %s', async (answer, expected) => {
  await stage.logIn();
  const {apiKey} = stage.site.site.accountFor('staff')!;
  // Set after the login, right before the contacts are opened, so that the error meets a request
  // for contacts.
  stage.site.next({entity: 'Contact', action: 'get', answer: 'error', message: 'Out of order', code: 42});
  await stage.page.getByRole('tab', {name: 'Contacts'}).click();
  await stage.page.getByRole('button', {name: answer, exact: true}).click();
  const {errors, attributes} = await stage.page.evaluate(() => window.fernhopPlatform.crashLog);
  expect(errors).toEqual([{code: 42, message: expect.stringMatching(expected)}]);
  // Turned into text so that a key is found at any depth. Neither key may appear, even when the
  // user has agreed to send the request.
  const report = JSON.stringify([errors, attributes]);
  expect(report).not.toContain(apiKey);
  expect(report).not.toContain(stage.site.site.key);
});
