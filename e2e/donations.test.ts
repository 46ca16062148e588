/*
 * Donates on the payment page that the app embeds, once as a visitor and once as a logged-in
 * member. The tests press through the app and the embedded page in turn, then check the query that
 * page was opened with, and for the member also the contribution the site stored.
 */
import {usePhone} from './usePhone';
import {visit} from './visit';

const stage = usePhone();
const {text} = stage;
const press = (words: string) => text(words).click();
/**
 * The payment page is in a frame. It is looked up anew at each use, so this also works while the
 * frame loads or moves to its next page.
 */
const payment = () => stage.page.frameLocator('[data-testid="PaymentPage"]');
const pay = () => payment().getByRole('button', {name: 'Pay'}).click();

/** Query of the first request for the payment page. */
const openedWith = () => stage.site.requests.find(({path}) => path.startsWith('/pay/'))?.query;

it('lets a visitor donate after a refused card, and thanks them', async () => {
  const site = await stage.startSite({});
  await visit(await stage.switchOn({width: 360}), site);
  await stage.page.getByRole('tab', {name: 'Donate'}).click();
  await press('Food bank');
  await payment().getByRole('combobox').selectOption('refused');
  // Only this attempt uses the refused card; after "Try again" the selection isn't made again, and
  // the payment goes through.
  await pay();
  await payment().getByRole('link', {name: 'Try again'}).click();
  await pay();
  await text('The donation has been successfully completed').waitFor();
  // The whole query is compared, so a visitor's payment page must not get the `api_key` and `key`
  // that a member's has.
  expect(openedWith()).toEqual({reset: '1', id: '2'});

  await press('Back to donations');
  await text('A new roof for the hall').waitFor();
});

it("says which appeals have ended or aren't ready, and records a donation under the user's name", async () => {
  const page = await stage.logIn('member', {os: 'ios'});
  const {site} = stage;
  await page.getByRole('tab', {name: 'More'}).click();
  await page.getByTestId('MoreScreen.Donations').click();
  await press('Last winter: heating fund');
  expect(await page.getByText('Summer camp').count()).toBe(0); // It hasn't started yet.
  await text('This donation is expired.').waitFor();
  await stage.phone.pressBack();
  await press('Orchard (in preparation)');
  await text('This donation is not configured enough.').waitFor();
  await stage.phone.pressBack();

  // `openedWith` takes the first matching request, so those from the appeals opened above have to
  // be forgotten.
  site.requests.length = 0;
  await press('Food bank');
  await pay();
  await text('Thank you!').waitFor();
  const {apiKey, contactId} = site.site.accounts.find(({login}) => login === 'member')!;
  expect(openedWith()).toEqual({reset: '1', id: '2', api_key: apiKey, key: site.site.key});
  expect(site.site.tables.all('Contribution').at(-1)).toMatchObject({contact_id: contactId, total_amount: '15.00'});
});
