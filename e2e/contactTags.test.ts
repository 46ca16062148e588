/*
 * Gives a contact two tags through the tag list, then takes one off again on the contact's page.
 * Each press waits for the element the step before brings up, and the result is read from the
 * site's own tables rather than from the screen.
 */
import {addKnownContacts} from './knownContacts';
import {usePhone} from './usePhone';

const stage = usePhone();
const {shown} = stage;

it('adds tags to a contact from a list with a search, and removes one by a press', async () => {
  const {nothing} = addKnownContacts(stage.site);
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await shown(`ContactRow.${nothing}`).click();
  await shown('HeaderButtonsRow.more').click();
  await shown('MoreFeaturesModal.tags').click();

  await shown('TagCattegoryRow.addButton').click();
  await page.getByRole('checkbox', {name: 'Major donor'}).click();
  await shown('SearchTitle').click();
  await shown('SearchTitle').click(); // A second click, as to move the cursor.
  // Capitals and outer spaces have to be ignored, as " AID " must still find "First aid". "Major
  // donor" leaves the list but has to stay ticked, because it is cleared by hand further down.
  await shown('SearchTitle').fill(' AID ');
  await page.getByRole('checkbox', {name: 'Major donor'}).waitFor({state: 'detached'});
  await page.getByRole('checkbox', {name: 'First aid'}).click();
  await shown('AddTags.addButton').click();

  await page.getByRole('button', {name: 'Clear: First aid'}).waitFor();
  await page.getByRole('button', {name: 'Clear: Major donor'}).click();
  await page.getByText('Major donor').waitFor({state: 'detached'});
  const {tables} = stage.site.site;
  const given = tables
    .where('EntityTag', 'entity_id', nothing)
    .map(({tag_id}) => tables.find('Tag', String(tag_id))?.name);
  expect(given).toEqual(['First aid']);
});
