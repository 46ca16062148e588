/*
 * These tests cover lost connections and faulty answers: what the app shows meanwhile, and how it
 * recovers. Most follow one pattern, in which the test disturbs the network or the site, waits for
 * the message, ends the disturbance and waits for a contact's row. Recovery comes by itself when
 * the connection returns, but needs a press on the retry button after a faulty answer. The last
 * test checks that responses aren't kept in the browser's cache.
 */
import {until} from './until';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 40}, phone: {width: 360, height: 640}});
beforeEach(() => stage.switchOn());

const openContacts = () => stage.page.getByRole('tab', {name: 'Contacts'}).click();
/**
 * Any contact will do as a sign of loaded data, so the first row with a numeric id is taken.
 */
const contact = () => stage.page.getByTestId(/^ContactRow\.\d+$/).first();
const offlineStrip = () => stage.page.getByText('No network connection').filter({visible: true});
const failure = () => stage.page.getByText('Failed to retrieve data').filter({visible: true});

test('without a connection the app says so, keeps what it shows, and refreshes when it is back', async () => {
  await stage.logIn();
  await openContacts();
  await contact().waitFor();
  await stage.phone.setOnline(false);
  await offlineStrip().waitFor();
  await contact().waitFor();

  const name = {first_name: 'Aaron', last_name: 'Aas', display_name: 'Aaron Aas', sort_name: 'Aas, Aaron'};
  // The contact is added on the server while the phone is offline, so its name can appear only
  // through a new request. 'Aas, Aaron' sorts near the start of the alphabet, which keeps the row
  // close to the top of the list.
  stage.site.site.tables.add('Contact', {...name, contact_type: 'Individual', is_deleted: '0'});
  await stage.phone.setOnline(true);
  await offlineStrip().waitFor({state: 'hidden'});
  await stage.page.getByText('Aaron Aas').waitFor();
});

test('a list opened offline loads when the connection is back', async () => {
  await stage.logIn();
  // This wait is the difference from the next test, which cuts the connection right after the
  // login. Here the app gets time to load more of itself, so that only the data is missing.
  await stage.page.getByTestId('ProfileContacts').waitFor({state: 'attached'});
  await stage.phone.setOnline(false);
  await openContacts();
  await failure().waitFor();
  await offlineStrip().waitFor();
  await stage.phone.setOnline(true);
  await contact().waitFor();
});

test("a page whose code couldn't be loaded opens when the connection is back", async () => {
  await stage.logIn();
  await stage.phone.setOnline(false);
  await openContacts();
  await failure().waitFor();
  await offlineStrip().waitFor();
  await stage.phone.setOnline(true);
  await contact().waitFor();
  // Failed loading is the point of this test, so the errors noted on the phone meanwhile are
  // dropped. Setting the length empties the same array instead of replacing it.
  stage.phone.errors.length = 0;
});

test.each(['html', 'half-json', 'empty', 'nothing', 'silence', 503] as const)(
  'a site that answers with "%s" causes an error message, and another try loads the data',
  async (answer) => {
    // The clock has to be replaced before the app starts, so that the timers that the app sets are
    // under the test's control.
    await stage.page.clock.install();
    await stage.logIn();
    stage.site.next({entity: 'Contact', action: 'get', answer, times: 0});
    await openContacts();
    const hasTimedOut = async () => {
      // Lets 30 seconds pass in the page without waiting for them. This is repeated until the app
      // gives up on a request that gets no answer at all.
      await stage.page.clock.runFor(30_000);
      return failure().isVisible();
    };
    if (answer === 'silence') await until(hasTimedOut);
    await failure().waitFor();
    // The app asks whether the error may be reported, except when the connection was lost.
    const isLost = ['half-json', 'nothing', 'silence'].includes(String(answer));
    if (!isLost) await stage.page.getByRole('button', {name: 'No'}).click();
    // Ends the faulty answers before the retry, which would otherwise meet the same fault.
    stage.site.reset();
    await stage.page.getByTestId('EmptyScreenState.retryButton').filter({visible: true}).click();
    await contact().waitFor();
  },
);

test("the browser's cache keeps none of the site's responses, which would stay there after a logout", async () => {
  const {page, site} = stage;
  // The wait starts before the login, as the response could otherwise arrive unnoticed. It is
  // awaited only afterwards, since the login is what causes the request.
  const response = page.waitForResponse(
    (one) => one.url().includes('entity=Fernhop') && one.request().method() === 'GET',
  );
  await stage.logIn();
  const url = (await response).url();
  const count = site.requests.length;
  // With force-cache the browser uses a stored response even if it is outdated. If the request
  // still reaches the site and raises the count, no response was stored for this address.
  await page.evaluate((address) => fetch(address, {cache: 'force-cache'}), url);
  await until(() => site.requests.length > count);
});
