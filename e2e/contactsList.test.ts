/*
 * Checks the contact list and its search against a simulated site with 90 contacts. Before each
 * test a user logs in; the tests then scroll, pull, cut the connection or prepare a failing
 * answer, and compare what the page shows with the Contact requests the site received. Since that
 * log of requests grows during a test, its order and length tell whether the list asked again, and
 * for what. Rows and requests arrive late, so most checks poll with `until`.
 */
import {drag} from './drag';
import {until} from './until';
import {untilCodeLoaded} from './untilCodeLoaded';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 90}, phone: {width: 360}});
beforeEach(() => stage.logIn());

const openContacts = () => stage.page.getByRole('tab', {name: 'Contacts'}).click();
/**
 * The pattern ends after the digits, so an element inside a row whose test id goes on after the
 * number isn't counted as a row.
 */
const rows = () => stage.page.getByTestId(/^ContactRow\.\d+$/);
/** Each tab has this button, so only the visible one counts. */
const openSearch = () => stage.page.getByTestId('NavBarSearchButton').filter({visible: true}).click();
/**
 * An absent text becomes an empty string, so that names can be compared without a check for null.
 */
const nameAt = async (index: number) => (await rows().nth(index).textContent()) ?? '';

/** Parameters of the requests sent by the list and by the search. */
const lists = () =>
  stage.site.requests.flatMap(({query}) =>
    query.entity === 'Contact' && query.action === 'get' ? [JSON.parse(query.json ?? '{}')] : [],
  );

/**
 * Starts well below the top of the list and moves 200 pixels down, in the middle of a phone 360
 * wide.
 */
const pullDown = () => drag(stage.page, {x: 180, y: 300}, {x: 180, y: 500});

it('shows all contacts, page by page, each once', async () => {
  await openContacts();
  await rows().first().waitFor();
  const all = stage.site.site.tables.all('Contact').filter(({is_deleted}) => is_deleted !== '1');
  // Collects test ids over many scrolls, so a row that is no longer on the page still counts, and
  // one that is seen twice counts once.
  const seen = new Set<string>();
  // The wheel scrolls whatever is under the mouse, so the pointer has to be over the list first.
  await stage.page.mouse.move(180, 500);
  await until(async () => {
    const names = await rows().evaluateAll((found) => found.map((row) => row.getAttribute('data-testid') ?? ''));
    names.forEach((name) => seen.add(name));
    await stage.page.mouse.wheel(0, 400);
    return seen.size >= all.length;
  });
  expect(seen.size).toBe(all.length);
  // Pages start 20 rows apart, and the first request may leave out its offset. A page fetched
  // twice, skipped or asked for beyond 80 would change this sequence.
  expect(lists().map(({options}) => options.offset ?? 0)).toEqual([0, 20, 40, 60, 80]);
});

it('refreshes after a pull and when the connection is back, and reverses the order', async () => {
  const {page} = stage;
  await openContacts();
  const first = await nameAt(0);
  await pullDown();
  // One request came from opening the tab, the second from the pull.
  await until(() => lists().length === 2);

  await stage.phone.setOnline(false);
  await page.getByTestId('ProfileContacts').getByText('No network connection').waitFor();
  await stage.phone.setOnline(true);
  await until(() => lists().at(-1).options.limit === 21);

  await page.getByTestId('SortingRow').click();
  await page.getByText('Display name Z-A').click();
  await page.getByText('Change').click();
  // The order is reversed once another name is on top; only then is the last request sure to be
  // the one with the new order.
  await until(async () => (await nameAt(0)) !== first);
  expect(lists().at(-1).options.sort).toBe('display_name DESC');
});

it('sends no requests while it is covered, and refreshes when it is visible again', async () => {
  const {page} = stage;
  await openContacts();
  await rows().first().waitFor();
  await page.getByRole('tab', {name: 'Calendar'}).click();
  // Counted when the list is already covered. The connection then goes and comes back, which would
  // make a visible list refresh.
  const asked = lists().length;
  await stage.phone.setOnline(false);
  await page.waitForTimeout(200);
  await stage.phone.setOnline(true);
  // Leaves a request that shouldn't be sent enough time to show up in the log.
  await page.waitForTimeout(500);
  expect(lists()).toHaveLength(asked);
  await openContacts();
  await until(() => lists().length === asked + 1);
});

it('shows the filtered contacts from the first row, and the number of criteria', async () => {
  const {page} = stage;
  await openContacts();
  await rows().first().waitFor();
  await page.mouse.move(180, 500);
  // Eight turns of 400 pixels take the list up to 3200 pixels down, so the first row can only be
  // back under the bar if filtering resets the position.
  for (let turns = 0; turns < 8; turns++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(60);
  }
  await page.getByTestId('contacts.nav-filter-button').click();
  await page.getByText('Individual', {exact: true}).click();
  await page.getByText('Apply', {exact: true}).click();
  await until(() => lists().at(-1).contact_type === 'Individual');
  await page.getByRole('button', {name: 'Filter, 1'}).waitFor();
  // Compares the top of the first row with the bottom of the sorting bar. With a bar at 100 that
  // is 40 high and a row at 142, the gap is 2 and passes. While either has no box, the check is
  // repeated.
  await until(async () => {
    const [bar, first] = [await page.getByTestId('SortingRow').boundingBox(), await rows().first().boundingBox()];
    return bar && first && Math.abs(first.y - bar.y - bar.height) < 4;
  });
  // Criteria that weren't chosen are sent empty and don't add to the number on the button, which
  // is 1 for the type alone.
  expect(lists().at(-1)).toMatchObject({display_name: '', tag: [], group: []});
});

it('lists all members of an organisation, each once', async () => {
  const {page} = stage;
  const {tables} = stage.site.site;
  // "Aaa" comes first in the order by name, so the row is there without scrolling.
  const named = {display_name: 'Aaa Works', organization_name: 'Aaa Works', sort_name: 'Aaa Works', is_deleted: '0'};
  const organization = tables.add('Contact', {...named, contact_type: 'Organization'});
  const members = tables.all('Contact').filter(({contact_type}) => contact_type === 'Individual');
  // 27 members are more than the 20 rows between two pages, so the member at index 26 is only
  // reached if the list goes on loading.
  for (const {id} of members.slice(0, 27)) {
    const relationship = {contact_id_a: id, contact_id_b: organization.id, relationship_type_id: '1', is_active: '1'};
    tables.add('Relationship', relationship);
  }
  await openContacts();
  await page.getByText('Aaa Works').click();
  await page.getByText('All Participants').waitFor();
  await page.getByText('All Participants').click();
  const list = page.getByTestId('ContactList');
  await list
    .getByTestId(/^ContactRow/)
    .first()
    .waitFor();
  await page.mouse.move(180, 500);
  // A locator must match a single element when it is asked for visibility, so a member listed
  // twice would make this check throw.
  const last = list.getByText(String(members[26].display_name));
  await until(async () => {
    await page.mouse.wheel(0, 300);
    return last.isVisible();
  });
  await last.click();
  await page.getByTestId('page-fernhop.contacts.UserProfile').waitFor();
});

it('opens a contact without a connection, and searches as soon as it is back', async () => {
  const {page} = stage;
  await openContacts();
  const name = await nameAt(0);
  // Both pieces of code must have arrived before the connection goes, because the contact's page
  // and the search are opened without it.
  await untilCodeLoaded(page, '__common', 'SearchModal'); // `__common` has the contact's page.
  await stage.phone.setOnline(false);
  await rows().first().click();
  await page.getByTestId('RecordPage.retryButton').waitFor();
  await stage.phone.pressBack();

  await openSearch();
  await page.getByTestId('NavBarSearchField').fill(name);
  await stage.text('Failed to retrieve data').waitFor();
  // Nothing is typed again here: the search has to repeat the failed request for the text that is
  // still in the field.
  await stage.phone.setOnline(true);
  await page.getByTestId('SearchModal').getByText(name).waitFor();

  await stage.phone.setOnline(false);
  await page.getByTestId('NavBarSearchField').fill('nobody has this name');
  await page.getByTestId('SearchModal.retryButton').waitFor();
  await stage.phone.setOnline(true);
  // An empty answer has to replace the failure message, so the two cases must stay distinct.
  await page.getByText('Nothing found').waitFor();
});

it("says when contacts couldn't be fetched, and tries again", async () => {
  const {page} = stage;
  // Prepared before the tab is opened, because opening it sends the request that has to fail.
  stage.site.next({entity: 'Contact', action: 'get', answer: 500});
  await openContacts();
  await page.getByRole('button', {name: 'No', exact: true}).click(); // Don't report the error.
  await page.getByTestId('EmptyScreenState.retryButton').click();
  await rows().first().waitFor();

  // When the new order can't be fetched, the old rows stay in their place, with a button to try again.
  const first = await nameAt(0);
  const place = await rows().first().boundingBox();
  stage.site.next({entity: 'Contact', action: 'get', answer: 500});
  await page.getByTestId('SortingRow').click();
  await page.getByText('Display name Z-A').click();
  await page.getByText('Change').click();
  await page.getByTestId('ListScreen.retryButton').waitFor();
  expect(await rows().first().boundingBox()).toEqual(place);
  await page.getByTestId('ListScreen.retryButton').click();
  await until(async () => (await nameAt(0)) !== first);
  await page.getByTestId('ListScreen.retryButton').waitFor({state: 'detached'});
  // Empties the array in place, so that the errors from the two simulated failures are gone for
  // whoever else holds it.
  stage.phone.errors.length = 0;
});

it('offers the three kinds of contacts to create; Back closes the sheet', async () => {
  const {page} = stage;
  await openContacts();
  await page.getByTestId('ProfileContacts.addButton').click();
  await page.getByText('Create new organization').waitFor();
  await stage.phone.pressBack();
  // The sheet has to be gone before the button is pressed again, or the next step could find the
  // old one.
  await page.getByTestId('CreateContactPickerModal').waitFor({state: 'detached'});
  await page.getByTestId('ProfileContacts.addButton').click();
  await page.getByTestId('CreateContactPickerModal.createHousehold').click();
  await page.getByTestId('page-fernhop.contacts.EditHousehold').waitFor();
});

it('finds a contact while the name is typed, and then lists it as a recent one', async () => {
  const {page} = stage;
  const anna = stage.site.site.tables.add('Contact', {
    contact_type: 'Individual',
    display_name: 'Anna Quillfeather',
    first_name: 'Anna',
    last_name: 'Quillfeather',
    is_deleted: '0',
  });
  await openContacts();
  await openSearch();
  const field = page.getByTestId('NavBarSearchField');
  // Typed key by key, so the search also sees the unfinished words. Those may match more contacts,
  // hence the wait for a single row.
  await field.pressSequentially('quillf', {delay: 20});
  const found = page.getByTestId('SearchModal').getByTestId(/^ContactRow/);
  await until(async () => (await found.count()) === 1);
  await found.click();
  await page.getByTestId('page-fernhop.contacts.UserProfile').waitFor();
  // Back leads to the search, which is still open: its field is filled again right away.
  await stage.phone.pressBack();

  await field.fill('nobody has this name');
  await page.getByText('Nothing found').waitFor();
  await page.getByTestId('SearchModal.cancelButton').click();

  // A new search shows the recent contacts until its first response.
  stage.site.next({entity: 'Contact', action: 'get', delayMs: 800});
  // The delay has to be prepared before this press. It holds the first response back for 800 ms,
  // during which the recent contacts can be seen.
  await openSearch();
  await page.getByText('Recent contacts').waitFor();
  await page.getByTestId('SearchModal').getByTestId(`ContactRow.${anna.id}`).waitFor();
});
