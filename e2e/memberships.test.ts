import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';

jest.setTimeout(90_000);

let site: DemoSite;
let phone: Phone;

beforeAll(async () => {
  site = await startDemoSite({site: 'private', contacts: 60});
});
afterAll(() => site.close());
beforeEach(() => site.reset());
afterEach(async () => {
  await phone.switchOff();
  expect(phone.errors).toEqual([]);
});

const shown = (testID: string) => phone.page.getByTestId(testID).filter({visible: true});
const text = (words: string | RegExp) => phone.page.getByText(words).filter({visible: true}).first();
const press = async (words: string | RegExp) => {
  await phone.rest();
  await text(words).click();
};
const openCard = async () => {
  await phone.rest();
  await shown('RenewMembership.cardButton').click();
  await shown('MembershipCard.code').waitFor();
};

it('shows a member the card, also without a connection, and renews what has run out', async () => {
  phone = await switchOnPhone({width: 360});
  const {page} = phone;
  await logIn(phone, site, 'member');
  await page.getByRole('button', {name: 'Menu'}).click();
  await press('Memberships');
  await press('Family');
  await text('£ 40.00').waitFor();
  await openCard();
  await page.goBack();

  await phone.setOnline(false);
  await openCard();
  await text('Failed to retrieve data').waitFor(); // Nobody takes an old card for today's.
  await phone.setOnline(true);
  await text('Failed to retrieve data').waitFor({state: 'hidden'});
  await page.goBack();

  await phone.rest();
  await shown('RenewMembership.renewButton').click();
  await page.getByTestId('dialog').getByRole('button', {name: 'Renew'}).click();
  await page.frameLocator('[data-testid="PaymentPage"]').getByRole('button', {name: 'Pay'}).click();
  await text('The membership has been renewed').waitFor();
  const {apiKey, contactId} = site.site.accounts.find(({login}) => login === 'member')!;
  expect(site.requests.find(({path}) => path.startsWith('/pay/'))?.query).toEqual({
    reset: '1',
    api_key: apiKey,
    key: site.site.key,
    cid: contactId,
  });
  await press('Back to memberships');
  await page.getByText('Expired').waitFor({state: 'detached'});
});
