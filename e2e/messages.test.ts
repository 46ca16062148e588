import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';

jest.setTimeout(60_000);

const message = {id: '1', title: 'New relationship', body: 'Ann', data: {entity: 'Relationship', id: '5'}};

let site: DemoSite;
let phone: Phone;

beforeEach(async () => {
  site = await startDemoSite({site: 'private', contacts: 40});
  phone = await switchOnPhone({width: 360, height: 640});
});
afterEach(async () => {
  const {errors} = phone;
  await phone.switchOff();
  await site.close();
  expect(errors).toEqual([]);
});

const relationships = () => phone.page.getByTestId('page-fernhop.relationships.Relationships').filter({visible: true});

/** What a phone's push service brings along. */
const bringPush = (state: object) =>
  phone.page.addInitScript((push) => {
    Object.assign(window, {fernhopPlatform: {push: {isAvailable: true, permission: 'granted', ...push}}});
  }, state);

test('a message is shown while the app is in front, and a tap on it opens its record above any page', async () => {
  await bringPush({});
  await logIn(phone, site);
  await phone.page.getByTestId('ProfileContacts').waitFor({state: 'attached'});
  await phone.page.evaluate((sent) => window.fernhopPlatform.push.receive(sent), message);
  expect(
    await phone.page.evaluate(() => window.fernhopPlatform.push.shown.map(({title}: {title: string}) => title)),
  ).toEqual(['New relationship']);

  await phone.page.evaluate((sent) => window.fernhopPlatform.push.open(sent), message);
  await relationships().waitFor();
});

test('a message that starts the app leads to its record', async () => {
  await logIn(phone, site);
  await bringPush({initial: message});
  await phone.open();
  await relationships().waitFor();
});

test.each([
  ['Yes', / Data: .+ Request: .*"entity":"Contact"/],
  ['No', /^Code: 42\. Message: Out of order\.$/],
])('a server error is reported as the user wishes: %s', async (answer, expected) => {
  await logIn(phone, site);
  const {apiKey} = site.site.accountFor('staff')!;
  site.next({entity: 'Contact', action: 'get', answer: 'error', message: 'Out of order', code: 42});
  await phone.page.getByRole('tab', {name: 'Contacts'}).click();
  await phone.page.getByRole('button', {name: answer, exact: true}).click();
  const {errors, attributes} = await phone.page.evaluate(() => window.fernhopPlatform.crashLog);
  expect(errors).toEqual([{code: 42, message: expect.stringMatching(expected)}]);
  const report = JSON.stringify([errors, attributes]);
  expect(report).not.toContain(apiKey);
  expect(report).not.toContain(site.site.key);
});
