import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';
import {visit} from './visit';

jest.setTimeout(90_000);

let site: DemoSite;
let phone: Phone;

afterEach(async () => {
  await phone.switchOff();
  await site.close();
  expect(phone.errors).toEqual([]);
});

const text = (words: string | RegExp) => phone.page.getByText(words).filter({visible: true}).first();
const press = async (words: string) => {
  await phone.rest();
  await text(words).click();
};
const payment = () => phone.page.frameLocator('[data-testid="PaymentPage"]');
const pay = () => payment().getByRole('button', {name: 'Pay'}).click();

/** What the app asked the site for when it opened the payment page first. */
const openedWith = () => site.requests.find(({path}) => path.startsWith('/pay/'))?.query;

it('takes a visitor from an appeal to its thanks, past a refused card', async () => {
  site = await startDemoSite({contacts: 30});
  phone = await switchOnPhone({width: 360});
  await visit(phone, site);
  await phone.page.getByRole('tab', {name: 'Donate'}).click();
  await press('Food bank');
  await payment().getByRole('combobox').selectOption('refused');
  await pay();
  await payment().getByRole('link', {name: 'Try again'}).click();
  await pay();
  await text('The donation has been successfully completed').waitFor();
  expect(openedWith()).toEqual({reset: '1', id: '2'});

  await press('Back to donations');
  await text('A new roof for the hall').waitFor();
});

it('tells a user which appeals have ended or aren’t ready, and thanks for a gift in their name', async () => {
  site = await startDemoSite({site: 'private', contacts: 30});
  phone = await switchOnPhone({os: 'ios'});
  const {page} = phone;
  await logIn(phone, site, 'member');
  await page.getByRole('tab', {name: 'More'}).click();
  await page.getByTestId('MoreScreen.Donations').click();
  expect(await page.getByText('Summer camp').count()).toBe(0); // It hasn't begun.

  await press('Last winter: heating fund');
  await text('This donation is expired.').waitFor();
  await page.goBack();
  await press('Orchard (in preparation)');
  await text('This donation is not configured enough.').waitFor();
  await page.goBack();

  site.requests.length = 0;
  await press('Food bank');
  await pay();
  await text('Thank you!').waitFor();
  const {apiKey, contactId} = site.site.accounts.find(({login}) => login === 'member')!;
  expect(openedWith()).toEqual({reset: '1', id: '2', api_key: apiKey, key: site.site.key});
  expect(site.site.tables.all('Contribution').at(-1)).toMatchObject({contact_id: contactId, total_amount: '15.00'});
});
