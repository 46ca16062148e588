/*
 * These tests cover the More panel, the side menu and the settings that are reached from it. For
 * the panel and the menu, a loop opens them again for each way of closing them, so one way must
 * leave the app ready for the next. The settings test changes the start tab and the language, and
 * then checks both after the app has taken them over.
 */
import {drag} from './drag';
import {usePhone} from './usePhone';

const stage = usePhone({phone: {width: 360}});

const openSettings = async () => {
  // The button is found under its English and its German name, because the language test opens the
  // settings once more after the change to German.
  await stage.page.getByRole('button', {name: /^(Menu|Menü)$/}).click();
  await stage.page.getByTestId('MoreScreen.settings').click();
};

const selectedTab = (name: string) => stage.page.getByRole('tab', {name, selected: true}).waitFor();

it('shows features without a tab above the current page, and closes when the user turns away', async () => {
  const page = await stage.logIn();
  const panel = page.getByTestId('MoreScreen.panel');
  const more = page.getByRole('tab', {name: 'More'});

  // The ways are functions, so nothing happens until the loop calls them, one for each opening of
  // the panel.
  const ways = [
    () => page.getByTestId('MoreScreen.shade').click({position: {x: 180, y: 80}}),
    () => stage.phone.pressBack(),
    () => page.keyboard.press('Escape'),
    async () => {
      await stage.phone.toBackground();
      await stage.phone.toForeground();
    },
  ];
  for (const turnAway of ways) {
    // A double press opens the panel, too.
    await more.dblclick();
    await panel.waitFor();
    await turnAway();
    await panel.waitFor({state: 'detached'});
    // The panel lies above the page and doesn't replace it, so the tab from before must still be
    // selected.
    await selectedTab('Calendar');
  }

  await more.click();
  await panel.getByText('Memberships').click();
  await page.getByTestId('page-fernhop.memberships.MembershipsDashboard').waitFor();
  expect(await panel.count()).toBe(0);
});

it('opens the side menu only by a swipe from the edge, and closes it again', async () => {
  const page = await stage.logIn();
  const settings = page.getByTestId('MoreScreen.settings');
  // On a screen 360 wide, 5 is at the left edge and 340 near the right one, while 100 is clearly
  // inside. All three points have the same height, so the swipes are level.
  const [left, middle, right] = [5, 100, 340].map((x) => ({x, y: 400}));

  const ways = [
    () => drag(page, right, left),
    () => page.getByTestId('side-menu-shade').click({position: right}),
    () => stage.phone.pressBack(),
  ];
  for (const takeAway of ways) {
    await drag(page, left, right);
    await settings.waitFor();
    await takeAway();
    await settings.waitFor({state: 'hidden'});
  }

  // The swipe goes in the same direction as the one that opens the menu, but starts at 100 instead
  // of 5. It must neither open the menu nor change the tab.
  await drag(page, middle, right);
  await selectedTab('Calendar');
  expect(await settings.isVisible()).toBe(false);
});

it('starts with the selected tab and language', async () => {
  const page = await stage.logIn();
  await openSettings();
  await page.getByTestId('MoreScreen.SelectStartTabButton').click();
  await page.getByRole('radio', {name: 'Contacts'}).click();
  // The radio button must show the choice before the page is left, so that Back doesn't come
  // before the change.
  await page.getByRole('radio', {name: 'Contacts', checked: true}).waitFor();
  await stage.phone.pressBack();
  await page.getByTestId('MoreScreen.SelectStartTabButton').getByText('Contacts').waitFor();

  await page.getByTestId('MoreScreen.selectAppLanguageButton').click();
  await page.getByRole('radio', {name: 'Español'}).click();
  // Cancel takes back the choice of Spanish, so the language of the system is checked again. Only
  // the next choice is confirmed.
  await page.getByRole('button', {name: 'Cancel'}).click();
  await page.getByRole('radio', {name: 'Language of the system', checked: true}).waitFor();
  await page.getByRole('radio', {name: 'Deutsche'}).click();
  await page.getByRole('button', {name: 'OK'}).click();

  // One wait checks both settings: the contacts are the selected tab, and its name is German.
  await selectedTab('Kontakte');
  await openSettings();
  await page.getByTestId('MoreScreen.selectAppLanguageButton').getByText('Deutsche').waitFor();
});

it('the menu on an iPhone leads to the settings and the logout', async () => {
  const page = await stage.logIn('staff', {os: 'ios'});
  await openSettings();
  await page.getByTestId('MoreScreen.logoutButton').click();
  await page.getByTestId('auth.fieldLabels.login').waitFor();
  // The logout must also remove the settings page, not just show the login above it.
  expect(await page.getByTestId('page-fernhop.more.SettingsScreen').count()).toBe(0);
});
