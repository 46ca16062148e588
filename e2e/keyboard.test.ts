import {openEvent} from './openEvent';
import {usePhone} from './usePhone';

const stage = usePhone({phone: {width: 360}});

/** Name for screen readers, or text, of the focused element. */
const focused = () =>
  stage.page.evaluate(() => {
    const element = document.activeElement;
    return element === document.body ? '' : (element?.getAttribute('aria-label') ?? element?.textContent ?? '');
  });
const untilFocused = (name: string) =>
  stage.page.waitForFunction((wanted) => {
    const element = document.activeElement;
    return (element?.getAttribute('aria-label') ?? element?.textContent) === wanted;
  }, name);

/** Moves the focus to an element by the Tab key, or backwards by `Shift+Tab`, and presses a key. */
const press = async (name: string | RegExp, key = 'Enter', way = 'Tab') => {
  // The page may still be opening, so keep tabbing until the element is there.
  for (const end = Date.now() + 20_000; !(await focused()).match(name);) {
    if (Date.now() > end) throw new Error(`The Tab key doesn't get to ${name}`);
    await stage.page.keyboard.press(way);
  }
  await stage.page.keyboard.press(key);
};

it("an interview works without a mouse, and each page's title gets the focus", async () => {
  const page = await stage.logIn();
  const {tables} = stage.site.site;
  const survey = tables.where('Survey', 'title', 'Warm homes')[0];
  const [{contact_id}] = tables.where('SurveyRespondent', 'survey_id', survey.id);
  const name = String(tables.find('Contact', contact_id)!.display_name);
  if (!tables.where('Email', 'contact_id', contact_id).length) {
    tables.add('Email', {contact_id, email: 'ada@river.example', is_primary: '1', location_type_id: '1'});
  }

  await press('Menu');
  await press('Surveys');
  await untilFocused('Surveys');
  await press(/^Warm homes/);
  await untilFocused('Survey details');
  await press(/interviewed$/);
  await untilFocused('Reserved respondents');
  await press(new RegExp(`^${name}`));
  await untilFocused('Contact details');
  await press('Start Interview');
  await untilFocused('Warm homes');
  await press('Yes', ' ');
  await press('Next');
  await page.waitForFunction(() => document.activeElement?.textContent?.startsWith('2. '));
  await press('Next');
  await untilFocused('Summary');

  stage.site.next({entity: 'FernhopSurvey', action: 'sign', answer: 'error', message: 'Not before noon.'});
  await press('Complete');
  await untilFocused('OK');
  await press('OK');
  await untilFocused('No'); // Whether this may be reported.
  await press('No');
  await untilFocused('Complete');
  await press('Complete');
  await stage.text(/Interviewed/).waitFor();
});

it("the space bar changes tabs, the Tab key and resizing don't, and a loaded list shows no progress", async () => {
  const page = await stage.logIn();
  await press('Menu');
  await press('Events');
  await untilFocused('Events');
  await page
    .getByTestId(/^EventItem/)
    .first()
    .waitFor();
  for (let steps = 0; steps < 25; steps++) await page.keyboard.press('Tab');
  const selected = () => page.getByRole('tab', {selected: true}).innerText();
  expect(await selected()).toBe('All events');
  await expect(page.getByRole('progressbar').count()).resolves.toBe(0);
  await press('My events', ' ');
  expect(await selected()).toBe('My events');
  for (const width of [590, 320]) {
    await page.setViewportSize({width, height: 600});
    await page.waitForTimeout(500);
    expect(await selected()).toBe('My events');
  }
});

it('the Tab key stops only once at a switch', async () => {
  await stage.logIn();
  await press('Menu');
  await press('Settings');
  await press('Set PIN Code', 'Tab');
  expect(await focused()).toMatch(/^Report server errors/);
});

it('the thanks for a payment get the focus, and Back skips the payment pages', async () => {
  const page = await stage.logIn('member');
  await press('Menu');
  await press('Events');
  await openEvent(stage, 'Neighbourhood conference');
  await press('Register now');
  await press(/^Register$/);
  await page.frameLocator('[data-testid=PaymentPage]').getByRole('button', {name: 'Pay', exact: true}).click();
  await untilFocused('You have been successfully registered for the event');
  await stage.phone.wait(300); // Wait until the app has cleaned up the browser's history.
  await stage.phone.pressBack();
  await stage.text('Event details').waitFor();
});

it('a sheet covers the tabs, and returns the focus when it closes', async () => {
  const page = await stage.logIn();
  await press('Contacts', ' ', 'Shift+Tab');
  await press(/^Sorting/);
  await untilFocused('Sorting contacts');
  await expect(page.getByRole('tab').count()).resolves.toBe(0);
  const [tabs, shade] = [await stage.shown('TabBar').boundingBox(), await stage.shown('Sheet.backdrop').boundingBox()];
  expect(shade!.y + shade!.height).toBe(tabs!.y + tabs!.height);
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => document.activeElement?.getAttribute('data-testid') === 'SortingRow');
});

it('Escape pressed twice closes a sheet, but not the page below', async () => {
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await stage.press('ContactRow.14');
  await stage.press('HeaderButtonsRow.more');
  await stage.shown('MoreFeaturesModal').waitFor();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await stage.shown('MoreFeaturesModal').waitFor({state: 'detached'});
  await stage.text('Profile').waitFor();
});
