/*
 * These tests cover memberships from two sides: a member shows a card and renews, while staff look
 * through the dashboard, renew for others and scan cards. No phone is switched on before the
 * tests, so each begins with a login that suits it, with its own user or browser settings. A
 * renewal is confirmed in the app and then paid in an embedded frame, from which the user returns
 * to the memberships. Expected values are taken from the demo site's accounts and tables.
 */
import {showToCamera} from './cameraPicture';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 60}, phone: {width: 360}});
/**
 * These functions are taken once, while the file loads, and are used in several tests. The page,
 * the site and the phone are read from the stage within the tests instead.
 */
const {shown, text, press, answer} = stage;
const pressWords = (words: string) => text(words).click();

const openCard = async () => {
  await press('RenewMembership.cardButton');
  await shown('MembershipCard.code').waitFor();
};

it('shows members their card, even without a connection, and renews an expired membership', async () => {
  const page = await stage.logIn('member');
  await page.getByRole('button', {name: 'Menu'}).click();
  await pressWords('Memberships');
  await pressWords('Family');
  await text('£ 40.00').waitFor();
  await openCard();
  await stage.phone.pressBack();

  await stage.phone.setOnline(false);
  // The card was opened once while there was a connection. Now it can't be fetched, and its code
  // must appear all the same.
  await openCard();
  await text('Failed to retrieve data').waitFor(); // The card is marked as possibly outdated.
  await stage.phone.setOnline(true);
  // The mark must vanish by itself when the connection returns, without a press on anything.
  await text('Failed to retrieve data').waitFor({state: 'hidden'});
  await stage.phone.pressBack();

  await press('RenewMembership.renewButton');
  await answer('Renew');
  await pay();
  await text('The membership has been renewed').waitFor();
  const {site, requests} = stage.site;
  const {apiKey, contactId} = site.accounts.find(({login}) => login === 'member')!;
  // The first request to the payment page must carry these four parameters and no others. If there
  // was no such request, the optional access gives undefined and the comparison fails.
  expect(requests.find(({path}) => path.startsWith('/pay/'))?.query).toEqual({
    reset: '1',
    api_key: apiKey,
    key: site.key,
    cid: contactId,
  });
  await pressWords('Back to memberships');
  // The list must have been refreshed after the payment, so that the old state is gone from the
  // page and not just covered.
  await page.getByText('Expired').waitFor({state: 'detached'});
});

/**
 * The payment page is a document of its own within a frame, which a search in the app's page
 * wouldn't enter. The function may stand below its first use, as tests run only after the whole
 * file has been loaded.
 */
const pay = () => stage.page.frameLocator('[data-testid="PaymentPage"]').getByRole('button', {name: 'Pay'}).click();

const openDashboard = async () => {
  await stage.page.getByRole('tab', {name: 'More'}).click();
  await stage.page.getByTestId('MoreScreen.panel').getByText('Memberships').click();
  await shown('MembershipsDashboard').waitFor();
};

it('shows staff the numbers of members, and lists those behind a number', async () => {
  const page = await stage.logIn();
  // The delay is set before the dashboard opens, so that there is a time when the chart is shown
  // but the types' names are missing.
  stage.site.next({entity: 'MembershipType', delayMs: 2000, times: 0});
  await openDashboard();
  await press('MembershipsSummary.toggle');
  await text('MEMBERSHIPS CHART').waitFor();
  // Measured before waiting for the type name 'Friend', to be compared with the place after it has
  // come.
  const place = await text('ALL MEMBERSHIPS').boundingBox();
  await shown('MembershipsSummary').getByText('Friend').waitFor();
  // The types' names, which arrive later, don't move the list below the chart.
  expect(await text('ALL MEMBERSHIPS').boundingBox()).toEqual(place);
  await page.getByRole('link', {name: /^New: /}).click();
  await shown('MembershipsSummary').waitFor({state: 'detached'});
  const labels = () => page.locator('[data-testid^="MembershipDashboardRow."]').allInnerTexts();
  // The former rows may stay until the filtered ones arrive, so the labels are read only when no
  // expired membership is left on the page.
  await page.waitForFunction(() => !document.body.innerText.includes('Expired'));
  expect((await labels()).every((label) => label.includes('New'))).toBe(true);
  expect(await shown('memberships.filterButton').textContent()).toBe('1');

  await press('memberships.filterButton');
  // A name that nobody has empties the list, and the page then offers another way into the filter.
  // Clearing the filter must bring back the chart, which was removed while the list was filtered.
  await stage.type('MembershipsFilter.enterName', 'nobody of this name');
  await press('MembershipsFilter.applyButton');
  await pressWords('Change search criteria');
  await press('MembershipsFilter.clearButton');
  await shown('MembershipsSummary').waitFor();
});

it("renews a member's membership for staff, and returns to the list of all", async () => {
  const page = await stage.logIn();
  await openDashboard();
  const expired = page.locator('[data-testid^="MembershipDashboardRow."]', {hasText: 'Expired'}).first();
  // A locator is evaluated anew at each use, so after the renewal the search for 'Expired' would
  // find another row or none. The row's own test id keeps pointing to the same membership.
  const row = page.getByTestId(String(await expired.getAttribute('data-testid')));
  await row.click();
  await press('RenewMembership.renewButton');
  await answer('Renew');
  await pay();
  await pressWords('Back to memberships');
  await row.filter({hasText: 'Current', visible: true}).waitFor();
});

it('shows staff the owner of a scanned card, once per scan', async () => {
  // The film is handed over in the browser's start arguments, so another film needs another start
  // of the browser. That is why the phone is switched off between the two scans.
  const scan = async (...film: Parameters<typeof showToCamera>) => {
    const page = await stage.logIn('staff', {browserArguments: showToCamera(...film), permissions: ['camera']});
    await openDashboard();
    await press('memberships.scanButton');
    return page;
  };
  await scan(['http://fernhop.example/membership?qr=constructor_abc']);
  await text('Invalid QR code.').waitFor();
  await stage.phone.switchOff();

  // The camera sees the card for 3 of every 30 seconds.
  const card = 'http://fernhop.example/membership?qr=4_token_of_the_site';
  const page = await scan([card, card, card, ...Array<string>(27).fill('')], 1);
  const {tables} = stage.site.site;
  // The number at the start of the card's code, 4, is the id of the membership. Its contact_id
  // leads to the owner, whose name staff must see.
  const member = tables.find('Contact', tables.find('Membership', '4')!.contact_id)!;
  await shown('MembershipCard').getByText(String(member.display_name)).waitFor();
  // Staff see whose card it is, but not the code that members see on their own card.
  expect(await page.getByTestId('MembershipCard.code').count()).toBe(0);

  await page.waitForTimeout(4000); // The card is out of view by now, but the covered video still shows it.
  await stage.phone.pressBack();
  await shown('memberships.QrCodeScanner').waitFor();
  // Gives the scanner time to take up the old picture again, which must not open the card a second
  // time.
  await page.waitForTimeout(1500);
  expect(await shown('MembershipCard').count()).toBe(0);
});
