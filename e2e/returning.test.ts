import {startDemoSite, type DemoSite} from '../demo-site/server';
import {OUTSIDER, STAFF} from '../demo-site/site/accounts';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';

jest.setTimeout(60_000);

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

const tabs = () => phone.page.getByRole('tablist');
const expectText = (text: string) => phone.page.getByText(text, {exact: true}).filter({visible: true}).waitFor();
const leaveAndReturn = async () => {
  await phone.toBackground();
  await phone.toForeground();
};
const changeRole = (role: typeof STAFF) => {
  site.site.accountFor('staff')!.role = role;
};

test('a user who loses access to the CRM finds the app closed, and open again when it is given back', async () => {
  await logIn(phone, site);
  changeRole(OUTSIDER);
  await leaveAndReturn();
  await expectText('Permission required');
  expect(await tabs().isVisible()).toBe(false);

  changeRole(STAFF);
  await leaveAndReturn();
  await tabs().waitFor();
});

test('an extension that is too old closes the app; one that is ageing is only mentioned', async () => {
  const {profile} = site.site;
  await logIn(phone, site);
  profile.extensionVersion = '0.9';
  await leaveAndReturn();
  await phone.page.getByRole('button', {name: 'Log Out'}).waitFor();
  expect(await tabs().isVisible()).toBe(false);

  profile.extensionVersion = '1.5';
  await leaveAndReturn();
  await tabs().waitFor();
  await leaveAndReturn();
  await expectText('Technical issues on the server side');
  await phone.page.goBack();
  await tabs().waitFor();
});

test('a key that the site no longer knows leads to its login, also after a restart', async () => {
  await logIn(phone, site);
  site.site.revokeKeys('staff');
  await leaveAndReturn();
  // Offered when the site has told what it shows to everybody.
  await phone.page.getByTestId('auth.createAccountButton').waitFor();
  await phone.open();
  await phone.page.getByTestId('auth.fieldLabels.login').waitFor();
  await expectText(site.url);
});
