import {addKnownContacts} from './knownContacts';
import {usePhone} from './usePhone';

const stage = usePhone();
const {shown, answer} = stage;
/**
 * Filled anew by each test's login step, so the ids may only be read after it.
 */
let contacts: ReturnType<typeof addKnownContacts>;

/**
 * Exact matching keeps a short text such as +9 from being found inside a longer one.
 */
const text = (words: string | RegExp) => stage.text(words, {exact: true});
/**
 * Returns a copy of the page's object as it is now, so it has to be fetched again after each
 * change.
 */
const standIn = (capability: 'links' | 'addressBook') =>
  stage.page.evaluate((key) => window.fernhopPlatform[key], capability);

const begin = async (login = 'staff') => {
  // The contacts must exist before the login, so that the first list already has them.
  contacts = addKnownContacts(stage.site);
  await stage.logIn(login);
  // Links are recorded but not followed, since the computer might open other programs for them.
  await stage.page.evaluate(() => {
    // Holds for the loaded page only; a reload would bring the real click back.
    HTMLAnchorElement.prototype.click = () => undefined;
  });
  await stage.page.getByRole('tab', {name: 'Contacts'}).click();
};
const open = (contactId: string) => shown(`ContactRow.${contactId}`).click();

test('a person: their details, and taps that call, write or open a page', async () => {
  await begin();
  await open(contacts.everything);
  // The age depends on today's date, so only its form is checked, while the birthday is fixed.
  for (const words of ['Harbour master', 'Everly Rose Thing', 'Female', '03/14/1990', /^\d\d years$/]) {
    await text(words).waitFor();
  }
  for (const words of ['+44 20 7946 0002', 'everly@example.org', 'https://everly.example']) await text(words).click();
  await shown('HeaderButtonsRow.phone').click();
  // The order is that of the taps. Spaces are dropped from the numbers, and the phone button at
  // the top calls the primary number, not the one tapped in the list.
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

test("the phone's address book gets the person and follows changes on the site", async () => {
  await begin();
  // Must be set before the first profile opens, since the address book's code is loaded with it.
  await stage.page.evaluate(() => {
    // One entry is there beforehand, to show that adding a person leaves the others alone.
    window.fernhopPlatform.addressBook = {
      isAvailable: true,
      entries: [{id: '1', givenName: 'Somebody', familyName: 'Else', phones: [], emails: []}],
    };
  });
  await open(contacts.everything);
  await text('+44 20 7946 0001').waitFor();
  await shown('sync.nav-bar-button').click();
  await answer('OK');
  await text('Everly Thing was successfully added to your device.').waitFor();
  await answer('OK');
  // The empty object requires a second number without saying which.
  expect((await standIn('addressBook')).entries).toMatchObject([
    {givenName: 'Somebody'},
    {givenName: 'Everly', company: 'Aaa Harbour Works', phones: [{number: '+44 20 7946 0001'}, {}]},
  ]);

  const {tables} = stage.site.site;
  tables.change('Phone', tables.where('Phone', 'phone', '+44 20 7946 0001')[0], {phone: '+44 20 7946 0009'});
  await stage.phone.pressBack();
  await open(contacts.everything);
  await text('+44 20 7946 0009').waitFor();
  // Nothing is tapped to sync again: opening the profile has to update the entry, which is the
  // second one, after Somebody.
  await stage.page.waitForFunction(() => window.fernhopPlatform.addressBook.entries[1].phones[0].number.endsWith('9'));
  // Still two numbers, so the changed one was replaced and not added beside the old one.
  expect((await standIn('addressBook')).entries[1].phones).toHaveLength(2);
});

test('phone numbers: another one becomes the primary one, and the list closes after the last is deleted', async () => {
  await begin();
  await open(contacts.everything);
  await text('+44 20 7946 0001').waitFor();
  const {page} = stage;
  await page.getByRole('button', {name: /^Edit: \+44 20 7946 0001/}).click();
  stage.site.next({entity: 'Phone', action: 'create', answer: 'error', message: 'Not today'});
  await shown('makePrimaryButton').click();
  await text('Not today').waitFor();
  await answer('OK');
  await answer('No'); // Whether a report may be sent.
  // Here the change itself succeeds, but reading the contact afterwards fails.
  stage.site.next({entity: 'Contact', action: 'getsingle', answer: 503});
  await shown('makePrimaryButton').click();
  await text('Failed to retrieve data').waitFor(); // The old list is marked as possibly outdated.
  await stage.press('retryButton');
  await page.getByTestId('phoneDetailScreen').getByTestId('phoneNumber.1').getByText('+44 20 7946 0002').waitFor();

  for (const number of ['0001', '0002']) {
    await page
      .getByTestId('phoneDetailScreen')
      .getByRole('button', {name: new RegExp(`^Edit: .* ${number}`)})
      .click();
    await text('Delete phone').click();
    await answer('Delete');
    // The menu of the first number has to be gone before the next one is opened. After the second
    // round no number is left and the whole screen closes.
    await text('Delete phone').waitFor({state: 'detached'});
  }
  await page.getByTestId('phoneDetailScreen').waitFor({state: 'detached'});
  await text('+ Add Phone').waitFor();
});

test('an organisation: a list of all its members, each of whom can be opened', async () => {
  await begin();
  // Delays the contact's type by a second, so that the position below is measured before it
  // arrives.
  stage.site.next({entity: 'ContactType', delayMs: 1000, times: 0});
  await open(contacts.company);
  const place = await text('Harbour Works Cooperative of the Northern Riverbank').boundingBox();
  for (const words of ['Sponsor', '+9']) await text(words).waitFor();
  // The type, which arrives later, moves nothing below it.
  expect(await text('Harbour Works Cooperative of the Northern Riverbank').boundingBox()).toEqual(place);
  await shown('Organization.allParticipants').click();
  // A sixth button in the list shows that it goes beyond the few members on the profile.
  await shown('ContactList').getByRole('button').nth(5).waitFor();
  await text('Aaa Everly Thing').click();
  await text('Harbour master').waitFor();
});

test("a household shows a member's new name after it was changed", async () => {
  await begin();
  await open(contacts.household);
  await text('Aaa Nobody').click();
  await shown('contacts.UserProfile.Container').waitFor();
  await stage.press('ProfileHeader.editButton');
  await stage.type('edit.userProfile.lastName', 'Somebody');
  await stage.press('saveButton');
  await shown('contacts.UserProfile.Container').getByText('Aaa Somebody').first().waitFor();
  await stage.phone.pressBack();
  await shown('contacts.Organization.Container').waitFor();
  // The old name may remain on a page behind this one, so it only has to be hidden.
  await text('Aaa Nobody').waitFor({state: 'hidden'});
});

test('deleting: a refusal is reported, and a success removes the contact and closes the page', async () => {
  await begin();
  await open(contacts.nothing);
  stage.site.next({entity: 'Contact', action: 'delete', answer: 'error', message: 'Not today'});
  await shown('UserProfile.deleteContactProfile').click();
  await text('Delete contact Aaa Nobody?').waitFor();
  await answer('Delete');
  await text('Error deleting individual. Please try again.').waitFor();
  await stage.page.getByTestId('dialog').getByRole('button', {name: 'OK', exact: true}).click();
  await answer('No'); // Whether a report may be sent.
  await shown('UserProfile.deleteContactProfile').click();
  await answer('Delete');
  // Seeing another contact's row proves that the page has closed, which matters because the count
  // below doesn't wait.
  await shown(`ContactRow.${contacts.everything}`).waitFor();
  expect(await stage.page.getByText('Aaa Nobody').count()).toBe(0);
});

test('with few permissions, users can change their own profile, but not delete it, and see few features', async () => {
  await begin('member');
  // A click fails if several rows match, so this also checks that a member sees a single contact,
  // their own.
  await stage.page.getByTestId(/^ContactRow/).click();
  await shown('ProfileHeader.editButton').waitFor();
  await shown('HeaderButtonsRow.more').click();
  const features = await shown('MoreFeaturesModal').getByRole('button').allTextContents();
  // Compares the whole list, so a feature that appears without permission fails the test as well.
  expect(features).toEqual(['Activities', 'Contributions']);
  expect(await stage.page.getByTestId('UserProfile.deleteContactProfile').count()).toBe(0);
});
