/*
 * Follows cases through the app: listing, counting, creating, editing, handing over and archiving
 * them. The tests enter either through the menu, which leads to the user's own list, or through
 * the More tab, which leads to the dashboard. Refusals and delays are queued on the demo site just
 * before the tap that should meet them. Results are checked on the screen and, where the request
 * itself matters, in the site's record of what it received.
 */
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 60}, phone: {width: 360}});

/**
 * Several Menu buttons can exist at once, as pages may stay mounted behind the current one, so the
 * first visible one is pressed.
 */
const openMyCases = async () => {
  const page = await stage.logIn();
  await page.getByRole('button', {name: 'Menu'}).filter({visible: true}).first().click();
  await page.getByRole('button', {name: 'Cases', exact: true}).click();
  await stage.shown('cases.Cases').waitFor();
};

const openDashboard = async () => {
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'More'}).click();
  await page.getByTestId('MoreScreen.panel').getByText('Cases').click();
  await stage.shown('cases.CasesDashboard').waitFor();
};

/**
 * Matches by the start of the test id, since the rest differs from row to row, and leaves out rows
 * that are present but not visible.
 */
const rows = (name: 'CaseItem' | 'Timeline' | 'ContactRow') =>
  stage.page.locator(`[data-testid^="${name}."]`).filter({visible: true});

/**
 * Serves any field that opens the contact search. The click needs a single match, so the name must
 * be specific enough to leave one row.
 */
const chooseContact = async (name: string) => {
  await stage.type('NavBarSearchField', name);
  await rows('ContactRow').filter({hasText: name}).click();
};

/** The write requests that the site has received for these entities, oldest first. */
const written = (...entities: string[]) =>
  stage.site.requests
    .filter(({method, query}) => method === 'POST' && entities.includes(query.entity))
    .map(({query}) => ({call: `${query.entity}.${query.action}`, ...JSON.parse(query.json)}));

it('opens a case from the list, then one of its activities, and goes back', async () => {
  await openMyCases();
  // The first line of the row's text is what the opened case must show too, which proves that the
  // tapped row was opened and not its neighbour.
  const subject = (await rows('CaseItem').nth(1).innerText()).split('\n')[0];
  await rows('CaseItem').nth(1).click();
  await stage.shown('cases.CaseDetails').getByText(subject).waitFor();
  await rows('Timeline').filter({hasText: 'First talk'}).click();
  await stage.shown('activities.ActivityDatails.Container').getByText('First talk').waitFor();
  // Each press goes back one level: from the activity to the case, then from the case to the list.
  await stage.phone.pressBack();
  await stage.shown('cases.CaseDetails').waitFor();
  await stage.phone.pressBack();
  await rows('CaseItem').first().waitFor();
});

it('shows the parts of a case that the site returns, and says when somebody else has archived it', async () => {
  // All rows are changed, so it doesn't matter which case the list puts first.
  const {tables} = stage.site.site;
  for (const entity of ['Case', 'Activity']) {
    for (const row of tables.all(entity)) tables.change(entity, row, {details: `<p>${entity} &amp; tea</p>`});
  }
  await openMyCases();
  // Only the roles fail to load. The timeline, the texts and the buttons checked below must appear
  // all the same.
  stage.site.next({entity: 'FernhopCaseRole', answer: 503});
  await rows('CaseItem').first().click();
  await stage.answer('No'); // Whether a report may be sent.
  const details = stage.shown('cases.CaseDetails');
  await details.getByText('First talk').waitFor();
  // The site removes the tags from texts that it shortens, but leaves their HTML entities.
  for (const words of ['Case & tea', 'Activity & tea']) await details.getByText(words).first().waitFor();
  for (const button of ['edit', 'delete']) await stage.shown(`cases.nav-bar-${button}-button`).waitFor();

  // Archives the cases behind the app's back. The page that is still open finds out when its retry
  // button, there because of the failed roles, loads it again.
  for (const row of tables.all('Case')) tables.change('Case', row, {is_deleted: '1'});
  await stage.press('RecordPage.retryButton');
  await details.getByText('This case has been deleted or does not exist yet').waitFor();
});

it('counts the cases by status, and lists those behind a number', async () => {
  await openDashboard();
  await stage.press('CasesSummary.toggle');
  // The link's accessible name holds the status and the number, while its visible text is the
  // number alone, which is why it can be converted below.
  const urgent = stage.page.getByRole('link', {name: /^Urgent: /});
  const number = Number((await urgent.innerText()).trim());
  // The word boundary keeps a count of 1 from matching a label with 12.
  const ring = stage.page.getByRole('img', {name: new RegExp(`Urgent: ${number}\\b`)});
  await ring.waitFor();

  await urgent.click();
  // The summary gives way to the list, so its removal shows that the tap has taken effect before
  // rows are counted.
  await stage.shown('CasesSummary').waitFor({state: 'detached'});
  const found = stage.page.locator('[data-testid^="CaseDashboardRow"]').filter({hasText: /Urgent$/});
  await expect(found.count()).resolves.toBe(number);
});

it('creates a case, and finds it by its title', async () => {
  await openDashboard();
  await stage.press('cases.add-button');
  await stage.type('AddCase.title', 'Rent unpaid since March');
  await stage.press('AddCase.start.date');
  // Confirms the date that the picker proposes, without choosing another.
  await stage.page.getByRole('button', {name: 'Confirm'}).click();
  await stage.press('AddCase.client.addButton');
  await chooseContact('Kwame Hughes');
  await stage.shown('AddCase.type').selectOption('Debt advice');
  await stage.press('AddCase.saveButton');
  await stage.text('Case created').waitFor();
  await stage.text('Back to cases').click();

  await stage.press('cases.nav-filter-button');
  // The words are in lower case and not adjacent in the title, so the search has to match them one
  // by one, regardless of case.
  await stage.type('cases.Filter.term', 'unpaid march');
  await stage.press('cases.Filter.applyButton');
  await stage.text('Hughes, Kwame').waitFor();
  await stage.text('Rent unpaid since March').waitFor();
});

it('keeps the page of a case open until the site has archived it', async () => {
  await openMyCases();
  await rows('CaseItem').first().click();
  // The delay keeps the deletion pending while the back button is pressed below. If that press
  // closed the page, the refusal would arrive with no case left to show.
  stage.site.next({entity: 'Case', action: 'delete', answer: 'error', message: 'Not today', delayMs: 800});
  await stage.press('cases.nav-bar-delete-button');
  await stage.answer('Archive');
  await stage.phone.pressBack();
  await stage.page.getByTestId('dialog').getByText('Not today').waitFor();
  await stage.answer('OK');
  await stage.shown('cases.CaseDetails').waitFor();
});

it('changes a case, gives a role to somebody else and archives it, in spite of refusals', async () => {
  // The stage's page is read only after logging in, here and in the other tests, since the login
  // is what supplies it.
  await openMyCases();
  const {page, site} = stage;
  await rows('CaseItem').first().click();
  await stage.press('cases.nav-bar-edit-button');
  await stage.press('AddCase.cancelButton'); // No question, since nothing was changed.
  await stage.press('cases.nav-bar-edit-button');
  await stage.type('AddCase.title', 'Step by step');
  await stage.press('AddCase.saveButton');
  await stage.text('Back to Case details').click();
  const details = stage.shown('cases.CaseDetails');
  await details.getByText('Step by step').waitFor();
  // Only changed fields are sent: the form may not have the whole text, and an empty one would delete it.
  expect(written('FernhopCase')[0]).not.toHaveProperty('details');

  const caseworker = stage.shown('CaseDetails.participant.Caseworker');
  // Saved to prove at the end that the role really changed hands, and that Harriet Barlow didn't
  // hold it from the start.
  const before = await caseworker.innerText();
  await details.getByTestId('ContactRow.actionButton').first().click();
  await page.getByText('Assign another contact for this role').click();
  await stage.press('AddRoleModal.contact');
  await chooseContact('Harriet Barlow');
  // Refuses one request, so the same button can be pressed again below and succeed with the
  // contact still chosen.
  site.next({entity: 'Relationship', answer: 'error', message: 'Not before she has agreed'});
  await stage.press('AddRoleModal.addButton');
  await stage.text('Not before she has agreed').waitFor();
  await stage.answer('OK');
  await stage.answer('No'); // Whether its refusals may be reported is asked once.
  await stage.press('AddRoleModal.addButton');
  await caseworker.filter({hasText: 'Harriet Barlow'}).waitFor();
  expect(before).not.toContain('Harriet Barlow');
  // The new holder is added before the old one is removed, so that the role is never empty. The first request failed.
  expect(written('Relationship').map(({call}) => call)).toEqual([
    'Relationship.create',
    'Relationship.create',
    'Relationship.delete',
  ]);

  // The second refusal brings no question about a report, unlike the first, so only OK is pressed
  // after it.
  site.next({entity: 'Case', action: 'delete', answer: 'error', message: 'Only its caseworker may'});
  await stage.press('cases.nav-bar-delete-button');
  await stage.answer('Archive');
  await stage.text('Only its caseworker may').waitFor();
  await stage.answer('OK');
  await stage.press('cases.nav-bar-delete-button');
  await stage.answer('Archive');
  await stage.shown('cases.Cases').waitFor();
  // The count is taken at once, without waiting, so the list must have been seen first. The new
  // title identifies the archived case.
  expect(await rows('CaseItem').filter({hasText: 'Step by step'}).count()).toBe(0);
});

it("saves the selected day on a site without times, even if the phone's time zone is ahead", async () => {
  const {tables} = stage.site.site;
  for (const row of tables.all('Case')) tables.change('Case', row, {start_date: '2026-05-10'});
  // Tokyo is nine hours ahead of UTC: midnight on 12 May there is 15:00 on 11 May in UTC. A day
  // converted through UTC would therefore be saved as the 11th.
  await stage.switchOn({timezoneId: 'Asia/Tokyo'});
  await openMyCases();
  await rows('CaseItem').first().click();
  await stage.press('cases.nav-bar-edit-button');
  await stage.press('AddCase.start.date');
  await stage.shown('DateTimePicker.input').fill('2026-05-12');
  await stage.shown('DateTimePicker.confirm').click();
  await stage.press('AddCase.saveButton');
  await stage.text('Case updated').waitFor();
  // The space after the day shows that a time follows it in the request, though the site's own
  // value was a bare date.
  expect(written('FernhopCase')[0].start_date).toMatch(/^2026-05-12 /);
});
