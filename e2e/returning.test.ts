import {OUTSIDER, STAFF} from '../demo-site/site/accounts';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 40}, phone: {width: 360, height: 640}});

const tabs = () => stage.page.getByTestId('TabBar');
const expectText = (text: string) => stage.text(text, {exact: true}).waitFor();
const leaveAndReturn = async () => {
  await stage.phone.toBackground();
  await stage.phone.toForeground();
};
const changeRole = (role: typeof STAFF) => {
  stage.site.site.accountFor('staff')!.role = role;
};

test('a user who loses access to the CRM finds the app closed, and open again when it is given back', async () => {
  await stage.logIn();
  changeRole(OUTSIDER);
  await leaveAndReturn();
  await expectText('Permission required');
  expect(await tabs().isVisible()).toBe(false);

  changeRole(STAFF);
  await leaveAndReturn();
  await tabs().waitFor();
});

test('a user who may no longer see contacts finds a person’s page closed, and no search for others', async () => {
  const {press, shown, text, answer} = stage;
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press('NavBarSearchButton');
  await page.keyboard.type('alessia');
  await text('Alessia').click();
  await expectText('Profile');
  changeRole({grants: (permission) => !permission.startsWith('contact.view')});
  await leaveAndReturn();
  await expectText('Permission required');
  // Whether to report that the site has refused the list below.
  await answer('No');
  await stage.phone.pressBack();
  await expectText('Permission required');
  expect(await shown('NavBarSearchField').count()).toBe(0);
  // The search page itself, which iPhones can only leave by a button.
  await page.getByRole('button', {name: 'Back', exact: true}).click();
  await page.getByTestId('page-fernhop.search.SearchModal').waitFor({state: 'detached'});
});

test('an extension that is too old closes the app, and an ageing one is only mentioned', async () => {
  const {profile} = stage.site.site;
  await stage.logIn();
  profile.extensionVersion = '0.9';
  await leaveAndReturn();
  await stage.page.getByRole('button', {name: 'Log Out'}).waitFor();
  expect(await tabs().isVisible()).toBe(false);

  profile.extensionVersion = '1.5';
  await leaveAndReturn();
  await tabs().waitFor();
  await leaveAndReturn();
  await expectText('Technical issues on the server side');
  await stage.phone.pressBack();
  await tabs().waitFor();
});

test('a revoked key leads to the login, even after a restart', async () => {
  await stage.logIn();
  stage.site.site.revokeKeys('staff');
  await leaveAndReturn();
  // This button appears when the site's public settings have been fetched.
  await stage.page.getByTestId('auth.createAccountButton').waitFor();
  await stage.phone.open();
  await stage.page.getByTestId('auth.fieldLabels.login').waitFor();
  await expectText(stage.site.url);
});

test('a failure while the app is away is reported at the return, until the user has read it', async () => {
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await page
    .getByTestId(/^ContactRow/)
    .first()
    .click();
  stage.site.next({entity: 'Contact', action: 'delete', answer: 'error', delayMs: 500});
  await stage.press('UserProfile.deleteContactProfile');
  await stage.answer('Delete');
  await stage.phone.toBackground();
  await page.waitForResponse((response) => response.url().includes('action=delete'));
  await page.waitForTimeout(300);
  expect(await page.getByTestId('dialog').count()).toBe(0);

  await stage.phone.toForeground();
  await expectText('Error deleting individual. Please try again.');
  await leaveAndReturn();
  await stage.answer('OK');
  await stage.answer('No'); // Whether a report may be sent.
});
