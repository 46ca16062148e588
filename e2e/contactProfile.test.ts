import {startDemoSite, type DemoSite} from '../demo-site/server';
import {addKnownContacts} from './knownContacts';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';

jest.setTimeout(40_000);

let site: DemoSite;
let contacts: ReturnType<typeof addKnownContacts>;
let phone: Phone;

/** Pages that lie below the shown one stay in the document. */
const shown = (testID: string) => phone.page.getByTestId(testID).filter({visible: true});
const text = (words: string | RegExp) => phone.page.getByText(words, {exact: true}).filter({visible: true}).first();
const answer = (name: string) => phone.page.getByTestId('dialog').getByRole('button', {name, exact: true}).click();
const standIn = (capability: 'links' | 'addressBook') =>
  phone.page.evaluate((key) => window.fernhopPlatform[key], capability);

const begin = async (login = 'staff') => {
  await logIn(phone, site, login);
  // Links are recorded, not followed: what the computer does with them would get in the way.
  await phone.page.evaluate(() => {
    HTMLAnchorElement.prototype.click = () => undefined;
  });
  await phone.page.getByRole('tab', {name: 'Contacts'}).click();
};
const open = (contactId: string) => shown(`ContactRow.${contactId}`).click();

beforeEach(async () => {
  site = await startDemoSite({site: 'private', contacts: 30});
  contacts = addKnownContacts(site);
  phone = await switchOnPhone();
});
afterEach(async () => {
  await phone.switchOff();
  await site.close();
  expect(phone.errors).toEqual([]);
});

test('a person: what is known of them, and a tap that calls, writes or opens', async () => {
  await begin();
  await open(contacts.everything);
  for (const words of ['Harbour master', 'Everly Rose Thing', 'Female', '03/14/1990', /^\d\d years$/]) {
    await text(words).waitFor();
  }
  for (const words of ['+44 20 7946 0002', 'everly@example.org', 'https://everly.example']) await text(words).click();
  await shown('HeaderButtonsRow.phone').click();
  expect((await standIn('links')).opened).toEqual([
    'tel:+442079460002',
    'mailto:everly@example.org',
    'https://everly.example',
    'tel:+442079460001',
  ]);

  await shown('HeaderButtonsRow.more').click();
  await shown('MoreFeaturesModal.notes').click();
  await shown('page-fernhop.notes.Notes').waitFor();
});

test("the phone's address book gets the person and keeps up with the site", async () => {
  await begin();
  // The app's code for the address book comes with the first profile, and starts with what stands here.
  await phone.page.evaluate(() => {
    window.fernhopPlatform.addressBook = {
      entries: [{id: '1', givenName: 'Somebody', familyName: 'Else', phones: [], emails: []}],
    };
  });
  await open(contacts.everything);
  await text('+44 20 7946 0001').waitFor();
  await shown('sync.nav-bar-button').click();
  await answer('OK');
  await text('Everly Thing was successfully added to your device.').waitFor();
  await answer('OK');
  expect((await standIn('addressBook')).entries).toMatchObject([
    {givenName: 'Somebody'},
    {givenName: 'Everly', company: 'Aaa Harbour Works', phones: [{number: '+44 20 7946 0001'}, {}]},
  ]);

  const {tables} = site.site;
  tables.change('Phone', tables.where('Phone', 'phone', '+44 20 7946 0001')[0], {phone: '+44 20 7946 0009'});
  await phone.page.goBack();
  await phone.rest();
  await open(contacts.everything);
  await text('+44 20 7946 0009').waitFor();
  await phone.page.waitForFunction(() => window.fernhopPlatform.addressBook.entries[1].phones[0].number.endsWith('9'));
  expect((await standIn('addressBook')).entries[1].phones).toHaveLength(2);
});

test('phone numbers: another becomes the primary one, and the list closes with the last', async () => {
  await begin();
  await open(contacts.everything);
  await text('+44 20 7946 0001').waitFor();
  await phone.rest();
  const {page} = phone;
  await page.getByRole('button', {name: /^Edit: \+44 20 7946 0001/}).click();
  await shown('makePrimaryButton').click();
  await page.getByTestId('phoneDetailScreen').getByTestId('phoneNumber.1').getByText('+44 20 7946 0002').waitFor();

  for (const number of ['0001', '0002']) {
    await page
      .getByTestId('phoneDetailScreen')
      .getByRole('button', {name: new RegExp(`^Edit: .* ${number}`)})
      .click();
    await text('Delete phone').click();
    await answer('Delete');
    await text('Delete phone').waitFor({state: 'detached'});
  }
  await page.getByTestId('phoneDetailScreen').waitFor({state: 'detached'});
  await text('+ Add Phone').waitFor();
});

test('an organisation: its members, all of them, and a way to each', async () => {
  await begin();
  await open(contacts.company);
  for (const words of ['Sponsor', 'Harbour Works Cooperative of the Northern Riverbank', '+9']) {
    await text(words).waitFor();
  }
  await phone.rest();
  await shown('Organization.allParticipants').click();
  await shown('ContactList').getByRole('button').nth(5).waitFor();
  await phone.rest();
  await text('Aaa Everly Thing').click();
  await text('Harbour master').waitFor();
});

test('deleting: a refusal is told and the page stays; afterwards page and contact are gone', async () => {
  await begin();
  await open(contacts.nothing);
  site.next({entity: 'Contact', action: 'delete', answer: 'error', message: 'Not today'});
  await shown('UserProfile.deleteContactProfile').click();
  await text('Delete contact Aaa Nobody?').waitFor();
  await answer('Delete');
  await text('Error deleting individual. Please try again.').waitFor();
  await phone.page.getByTestId('dialog').getByRole('button', {name: 'OK', exact: true}).click();
  await answer('No'); // Whether a report may be sent.
  await phone.rest();
  await shown('UserProfile.deleteContactProfile').click();
  await answer('Delete');
  await shown(`ContactRow.${contacts.everything}`).waitFor();
  expect(await phone.page.getByText('Aaa Nobody').count()).toBe(0);
});

test('with few rights: the own profile can be changed, not deleted, and leads to few features', async () => {
  await begin('member');
  await phone.page.getByTestId(/^ContactRow/).click();
  await shown('ProfileHeader.editButton').waitFor();
  await shown('HeaderButtonsRow.more').click();
  const features = await shown('MoreFeaturesModal').getByRole('button').allTextContents();
  expect(features).toEqual(['Activities', 'Contributions']);
  expect(await phone.page.getByTestId('UserProfile.deleteContactProfile').count()).toBe(0);
});
