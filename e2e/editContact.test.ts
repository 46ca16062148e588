/*
 * Creates and edits contacts through the app's forms, then checks what the site has stored. Known
 * contacts are added to the site before each test, and the tests use their ids to open rows and to
 * look up records. Several tests make a request fail or its answer get lost, then repeat it from
 * the same form, which must neither lose input nor store anything twice. A save is awaited on the
 * screen before the tables are read.
 */
import {addKnownContacts} from './knownContacts';
import {until} from './until';
import {usePhone} from './usePhone';

const stage = usePhone({phone: {width: 360}});
const {shown, text, type, press, answer} = stage;
/**
 * Set anew before each test, so these ids may be read inside tests only, not while the tests are
 * being defined.
 */
let known: ReturnType<typeof addKnownContacts>;
beforeEach(() => {
  known = addKnownContacts(stage.site);
});

const openContacts = async (os: 'android' | 'ios' = 'android') => {
  const page = await stage.logIn('staff', {os});
  await page.getByRole('tab', {name: 'Contacts'}).click();
  return page;
};

/**
 * Expects the contact list to be open; the kind becomes part of the test id of the button on the
 * sheet.
 */
const openForm = async (kind: 'Individual' | 'Organization' | 'Household') => {
  await press('ProfileContacts.addButton');
  await press(`CreateContactPickerModal.create${kind}`);
};

/** The site's records of an entity that have these values and aren't deleted. */
const stored = (entity: string, values: Record<string, string>) =>
  stage.site.site.tables
    .all(entity)
    .filter((row) =>
      Object.entries(values).every(([column, value]) => row[column] === value && row.is_deleted !== '1'),
    );

/**
 * The spaces around the first name are deliberate: the record is later looked up as "Grace", so
 * they must be gone when it is saved.
 */
const fillInGrace = async () => {
  await openForm('Individual');
  await type('edit.userProfile.firstName', ' Grace ');
  await type('edit.userProfile.lastName', 'Ledger');
  await type('contacts.editInfo.phone', '+44 20 7946 0999');
  await type('contacts.editInfo.email', 'grace@example.org');
};
const grace = {first_name: 'Grace', last_name: 'Ledger'};

it('creates a person with employer, phone and e-mail, and opens the new page', async () => {
  const page = await openContacts();
  // Gives the page an address book before the form is opened. The function runs in the page and
  // can't use variables of this test. The app's entries are read from the same object at the end.
  await page.evaluate(() => {
    window.fernhopPlatform.addressBook = {isAvailable: true};
  });
  await openForm('Individual');
  await press('saveButton');
  await text('Please enter First Name').waitFor();

  await type('edit.userProfile.firstName', 'Grace');
  await type('edit.userProfile.lastName', 'Ledger');
  // Has no digits, so the save is refused and the form stays open with the names typed so far.
  await type('contacts.editInfo.phone', 'call me');
  await press('saveButton');
  await text('Please enter your phone number').waitFor();

  await type('contacts.editInfo.phone', '+44 20 7946 0999');
  await type('contacts.editInfo.email', 'grace@example.org');
  // Chosen by position, so the check below only asks that some prefix was stored.
  await page.getByTestId('edit.userProfile.prefix').selectOption({index: 1});
  await press('GenderOption.Female');
  await press('edit.userProfile.employer');
  await press(`ContactRow.${known.company}`);
  await page.getByTestId('edit.userProfile.employer').getByText('Aaa Harbour Works').waitFor();
  await text('Synchronize contact with your phone').click();
  await answer('OK');
  await press('saveButton');

  // The e-mail address appears on the new contact's page, so from here on the records can be read.
  await text('grace@example.org').waitFor();
  const [created] = stored('Contact', grace);
  expect(created).toMatchObject({employer_id: known.company, contact_type: 'Individual'});
  expect(created.prefix_id).toBeTruthy();
  expect(created.gender_id).toBeTruthy();
  expect(stored('Phone', {contact_id: created.id, phone: '+44 20 7946 0999'})).toHaveLength(1);
  // The entry may be written after the page has opened, so this waits instead of checking once.
  await page.waitForFunction(() =>
    window.fernhopPlatform.addressBook.entries.some(({givenName}: {givenName: string}) => givenName === 'Grace'),
  );
});

it('changes only edited fields, and asks before it discards input', async () => {
  const page = await openContacts();
  await press(`ContactRow.${known.everything}`);
  await text('everly@example.org').waitFor();
  await press('ProfileHeader.editButton');
  expect(await page.getByTestId('edit.userProfile.jobTitle').inputValue()).toBe('Harbour master');
  // The form shows month, day and year, while the site stores the same day as 1990-03-14.
  expect(await page.getByTestId('edit.userProfile.birthday').locator('input').inputValue()).toBe('03/14/1990');
  await type('edit.userProfile.lastName', 'Thingumbob');

  await stage.phone.pressBack();
  for (let presses = 0; presses < 2; presses++) await page.keyboard.press('Escape'); // The question stays open.
  // Declining to leave returns to the form with the new last name intact, and the save that
  // follows stores it.
  await answer('Cancel');
  await press('saveButton');
  await page.getByTestId('BaseEditScreen').waitFor({state: 'detached'});
  await text('Thingumbob').waitFor();
  // Only the last name was edited. The other values are listed because a form that sent blanks for
  // untouched fields would erase them. The birth date is matched in part, as it may be stored with
  // a time.
  expect(stored('Contact', {id: known.everything})[0]).toMatchObject({
    first_name: 'Everly',
    middle_name: 'Rose',
    last_name: 'Thingumbob',
    job_title: 'Harbour master',
    employer_id: known.company,
    gender_id: '1',
    birth_date: expect.stringContaining('1990-03-14'),
  });

  await press('ProfileHeader.editButton');
  await type('edit.userProfile.lastName', 'Nothing');
  await press('cancelButton');
  await answer('Leave');
  await page.getByTestId('BaseEditScreen').waitFor({state: 'detached'});
  // The discarded name must not have reached the site, so the one saved before is still there.
  expect(stored('Contact', {id: known.everything})[0].last_name).toBe('Thingumbob');
});

it('uploads a smaller copy of a photo, and removes it again', async () => {
  const page = await openContacts();
  const requests = () => stage.site.requests.filter(({query}) => query.entity === 'FernhopContact');
  // The methods of the picture requests so far, in order. It is a function because the log grows
  // during the test.
  const pictures = () => requests().map(({form}) => form.method);
  // Draws a picture of 4000 by 3000 pixels in the page and returns the part of its data URL after
  // the comma, which is the plain base64.
  const photo = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    canvas.width = 4000;
    canvas.height = 3000;
    return canvas.toDataURL('image/png').split(',')[1];
  });
  const buffer = Buffer.from(photo, 'base64');
  await press(`ContactRow.${known.nothing}`);
  await press('ProfileHeader.editButton');
  await press('editAvatarButton');
  // Listening has to start before the press, or the event could be missed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('editPhotoModal.library')]);
  await chooser.setFiles({name: 'me.png', mimeType: 'image/png', buffer});
  await shown('editAvatarButton').locator('img[src^=blob]').waitFor();
  // The preview comes from the browser's memory; nothing may be uploaded until the form is saved.
  expect(pictures()).toEqual([]);
  await press('saveButton');
  await page.getByTestId('BaseEditScreen').waitFor({state: 'detached'});
  expect(pictures()).toEqual(['UploadPic']);
  // In a PNG, 8 bytes of signature, 4 of length and 4 of chunk type come before the width, so it
  // starts at byte 16. The 4000 pixels must have become 512.
  const widthInPng = requests()[0].uploads.image_file.bytes.readUInt32BE(16);
  expect(widthInPng).toBe(512);
  expect(stored('Contact', {id: known.nothing})[0].image_URL).toBeTruthy();

  await press('ProfileHeader.editButton');
  await press('editAvatarButton');
  await press('editPhotoModal.remove');
  await shown('editAvatarButton').locator('img').waitFor({state: 'detached'});
  await press('saveButton');
  await page.getByTestId('BaseEditScreen').waitFor({state: 'detached'});
  // Removing a picture also waits for the save: the preview was already gone before this request
  // was due.
  expect(pictures()).toEqual(['UploadPic', 'DeletePic']);
  expect(stored('Contact', {id: known.nothing})[0].image_URL).toBeFalsy();

  // Choosing a picture didn't count as leaving the app, but this does.
  stage.site.requests.length = 0;
  await stage.phone.toBackground();
  await stage.phone.toForeground();
  // The log was emptied before the pause, so a request from before it can't satisfy this check.
  await until(() => stage.site.requests.some(({query}) => query.entity === 'FernhopSystem'));
});

describe('a new contact is created only once', () => {
  const failure = () => stage.page.getByTestId('dialog').getByText('Error creating individual. Please try again.');

  it.each([
    ['refused', {answer: 'error', message: 'Out of order'}],
    ['carried out, but the answer is lost', {answer: 502, afterwards: true}],
  ] as const)('when its first save is %s', async (_, simulated) => {
    await openContacts();
    await fillInGrace();
    // The two cases leave the site in different states: after "refused" it has no record, after
    // the lost answer it already has one. The second save has to create the contact in the first
    // case and find it in the second.
    stage.site.next({entity: 'Contact', action: 'create', ...simulated});
    await press('saveButton');
    await failure().waitFor();
    await answer('OK');
    await answer('No'); // Whether this may be reported.
    // The form must still hold the input, as the next save sends it without further typing.
    expect(await shown('edit.userProfile.lastName').inputValue()).toBe('Ledger');

    await press('saveButton');
    await text('grace@example.org').waitFor();
    expect(stored('Contact', grace)).toHaveLength(1);
    // The e-mail address is a record of its own, so it could be doubled even if the contact isn't.
    expect(stored('Email', {email: 'grace@example.org'})).toHaveLength(1);
  });

  it('when its form was kept open during a slow save, which the site then refused', async () => {
    const page = await openContacts();
    await fillInGrace();
    // A delay of 1500 ms leaves time to try the buttons, Back and Escape while the save is still
    // running.
    stage.site.next({entity: 'Contact', action: 'create', answer: 'error', delayMs: 1500});
    await press('saveButton');
    for (const button of ['saveButton', 'cancelButton']) expect(await shown(button).isDisabled()).toBe(true);
    // Neither key may close the form now: the save is about to fail, and the input would be lost
    // with it.
    await stage.phone.pressBack();
    await page.keyboard.press('Escape');
    await text('Error creating individual. Please try again.').waitFor();
    await answer('OK');
    await answer('No'); // Whether the error may be reported in full.
    await press('saveButton');
    await text('grace@example.org').waitFor();
    expect(stored('Contact', grace)).toHaveLength(1);
  });
});

it('adds, changes and deletes a phone, and closes the list after the last one', async () => {
  const page = await openContacts('ios');
  await press(`ContactRow.${known.nothing}`);
  await text('Add Phone').click();
  await type('contacts.editInfo.phone', '020 7946 0123');
  await text('Mobile').click();
  await press('editPhoneScreen.saveButton');
  await text('020 7946 0123').waitFor();
  // Comparing with an array of one also checks the count, so a second phone would fail. The type
  // belongs to the "Mobile" pressed above.
  expect(stored('Phone', {contact_id: known.nothing})).toMatchObject([{phone: '020 7946 0123', phone_type_id: '2'}]);

  // More than one "Edit" is visible here. The second opens the list of phones, and the next press
  // is confined to that list.
  await page.getByText('Edit', {exact: true}).filter({visible: true}).nth(1).click();
  await shown('phoneDetailScreen').getByText('Edit').click();
  await type('contacts.editInfo.phoneExtension', '12');
  await press('editPhoneScreen.saveButton');
  await text(/Ext\. 12/).waitFor();

  await shown('phoneDetailScreen').getByText('Edit').click();
  // Only the next deletion fails. The form has to stay open after it, because the button is
  // pressed again without reopening anything.
  stage.site.next({entity: 'Phone', action: 'delete', answer: 500});
  await press('contacts.editInfo.deletePhone');
  await answer('Delete');
  await text('Error deleting phone. Please try again.').waitFor();
  await answer('OK');
  await answer('No'); // Whether this may be reported.
  await press('contacts.editInfo.deletePhone');
  await answer('Delete');
  // With its last phone gone the list has nothing to show, so it closes, and the contact's page
  // offers "Add Phone" again.
  await page.getByTestId('phoneDetailScreen').waitFor({state: 'detached'});
  await text('Add Phone').waitFor();
  expect(stored('Phone', {contact_id: known.nothing})).toEqual([]);
});

it('adds an address with a state of its country', async () => {
  await openContacts();
  await press(`ContactRow.${known.nothing}`);
  await text('Add Location').click();
  await type('EditAddressScreen.city', 'Riverbend');
  // Saved without a location type on purpose. The refusal must keep the city, which isn't typed a
  // second time.
  await press('EditAddressScreen.saveButton');
  await text('Please choose location type').waitFor();
  // The country comes first because the states on offer depend on it; selecting "Hessen" waits
  // until that option is there.
  await shown('EditAddressScreen.country').selectOption({label: 'Germany'});
  await shown('EditAddressScreen.stateProvince').selectOption({label: 'Hessen'});
  await text('Home').click();
  await press('EditAddressScreen.saveButton');
  await text(/Riverbend, Hessen/).waitFor();
  expect(stored('Address', {contact_id: known.nothing})).toMatchObject([{city: 'Riverbend', location_type_id: '1'}]);
});

it('filters the list, and shows all contacts again when the filter is cleared', async () => {
  const page = await openContacts();
  // Without criteria the button has no text, which counts as 0.
  const count = async () => Number((await page.getByTestId('contacts.nav-filter-button').textContent()) || 0);
  await press('contacts.nav-filter-button');
  await shown('Filter').waitFor();
  expect(await page.getByTestId('Filter.clearButton').count()).toBe(0);
  // Lower case and a trailing space must still find "Aaa Thing household".
  await type('Filter.enterName', 'aaa ');
  await text('Household').click();
  await press('Filter.addGroupsButton');
  await text('Donors').click();
  await press('AddGroupScreen.doneButton');
  // The group is taken out again before applying, so only the name and the type count, which makes
  // 2.
  await shown('Filter').getByRole('button', {name: 'Clear: Donors'}).click();
  await press('Filter.applyButton');
  // The sorting label follows the chosen type, so it shows that the filter has been applied.
  await text('Household name A-Z').waitFor();
  await page.getByText('Aaa Nobody').waitFor({state: 'hidden'});
  await text('Aaa Thing household').waitFor();
  expect(await count()).toBe(2);

  await press('contacts.nav-filter-button');
  // Clearing takes effect without "Apply": the list is expected right after this press.
  await press('Filter.clearButton');
  await text('Aaa Nobody').waitFor();
  expect(await count()).toBe(0);
});
