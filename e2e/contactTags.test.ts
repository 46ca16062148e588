import {startDemoSite, type DemoSite} from '../demo-site/server';
import {addKnownContacts} from './knownContacts';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';

jest.setTimeout(60_000);

let site: DemoSite;
let phone: Phone;

beforeAll(async () => {
  site = await startDemoSite({site: 'private', contacts: 30});
});
afterAll(() => site.close());
afterEach(async () => {
  await phone.switchOff();
  expect(phone.errors).toEqual([]);
});

const shown = (testID: string) => phone.page.getByTestId(testID).filter({visible: true});

it('gives a contact tags from a list that narrows while typing, and takes one off with a press', async () => {
  const {nothing} = addKnownContacts(site);
  phone = await switchOnPhone();
  const {page} = phone;
  await logIn(phone, site);
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await shown(`ContactRow.${nothing}`).click();
  await shown('HeaderButtonsRow.more').click();
  await shown('MoreFeaturesModal.tags').click();

  await shown('TagChips.addButton').first().click();
  await page.getByRole('checkbox', {name: 'Major donor'}).click();
  await shown('SearchTitle').click();
  await shown('SearchTitle').fill(' AID ');
  await page.getByRole('checkbox', {name: 'Major donor'}).waitFor({state: 'detached'});
  await page.getByRole('checkbox', {name: 'First aid'}).click();
  await shown('AddTags.addButton').click();

  await page.getByRole('button', {name: 'Clear: First aid'}).waitFor();
  await page.getByRole('button', {name: 'Clear: Major donor'}).click();
  await page.getByText('Major donor').waitFor({state: 'detached'});
  const {tables} = site.site;
  const given = tables
    .where('EntityTag', 'entity_id', nothing)
    .map(({tag_id}) => tables.find('Tag', String(tag_id))?.name);
  expect(given).toEqual(['First aid']);
});
