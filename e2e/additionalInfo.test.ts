/*
 * Tests the form for a contact's additional information: its checks, a save that fails, a change
 * by somebody else at the same time, and loading again after errors. Both tests edit the same
 * known contact and compare the screen with the site's tables, which they also change directly to
 * play the part of another user.
 */
import {addKnownContacts} from './knownContacts';
import {until} from './until';
import {usePhone} from './usePhone';

const stage = usePhone();
const {shown, press, type, text, answer} = stage;
/**
 * Looks for the visible button only, since pages further back may have one of the same name.
 */
const save = () => stage.page.getByRole('button', {name: 'Save'}).filter({visible: true}).click();

it("says what is wrong with a contact's additional information, and shows what was saved", async () => {
  const {nothing} = addKnownContacts(stage.site);
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press(`ContactRow.${nothing}`);
  await press('contacts.additionalInfoButton');
  await shown('CustomGroupCard.1').getByText('Edit').click();
  await type('QuestionControl.custom_4', 'four');
  await save();
  await text('Please fill in the required fields').waitFor();
  await shown('QuestionControl.custom_1').selectOption({label: 'Large'});
  // Appears without another Save: once the required field is filled in, the form goes on to what
  // is wrong with the number.
  await text('Hours a week: This field must be an integer (whole number)').waitFor();
  await type('QuestionControl.custom_4', '4');
  await page.getByRole('checkbox', {name: 'Cooking'}).click();

  stage.site.next({entity: 'Contact', action: 'create', answer: 500});
  await save();
  await text('Error saving custom fields data. Please try again.').waitFor();
  await answer('OK');
  await answer('No'); // Whether this may be reported.
  const {tables} = stage.site.site;
  tables.change('Contact', tables.find('Contact', nothing)!, {custom_2: ['1']}); // Somebody else changes it meanwhile.
  // Nothing is typed again, so the form must have kept its values after the error. "Cooking" has
  // to be added to the option that was stored meanwhile, giving ['1', '2'] instead of replacing
  // it.
  await save();
  await shown('CustomGroupCard.1').getByText('Cooking').waitFor();
  const {custom_1, custom_2, custom_4} = tables.find('Contact', nothing)!;
  expect({custom_1, custom_2, custom_4}).toEqual({custom_1: '3', custom_2: ['1', '2'], custom_4: '4'});
});

it('loads after Retry, on the profile and in the form', async () => {
  const {nothing} = addKnownContacts(stage.site);
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await shown(`ContactRow.${nothing}`).waitFor();
  // Both requests of the profile fail, and one press of Retry must load them again.
  stage.site.next({entity: 'Contact', action: 'getsingle', answer: 503});
  stage.site.next({entity: 'FernhopCustomFields', answer: 503});
  await press(`ContactRow.${nothing}`);
  await answer('No'); // Whether this may be reported.
  await press('RecordPage.retryButton');
  await shown('contacts.additionalInfoButton').waitFor();

  stage.site.next({entity: 'FernhopCustomFields', answer: 503});
  await press('contacts.additionalInfoButton');
  await shown('CustomGroupCard.1').getByText('Edit').click();
  const {tables} = stage.site.site;
  // Changed between the failure and the retry: the input can only show 12 if the form fetches the
  // contact anew.
  tables.change('Contact', tables.find('Contact', nothing)!, {custom_4: '12'});
  await press('retryButton');
  await until(async () => (await shown('QuestionControl.custom_4').inputValue()) === '12');
});
