import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';

jest.setTimeout(60_000);

let site: DemoSite;
let phone: Phone;

beforeEach(async () => {
  site = await startDemoSite({site: 'private', contacts: 40});
  phone = await switchOnPhone({width: 360, height: 640});
});
afterEach(async () => {
  const {errors} = phone;
  await phone.switchOff();
  await site.close();
  expect(errors).toEqual([]);
});

const openContacts = () => phone.page.getByRole('tab', {name: 'Contacts'}).click();
const contact = () => phone.page.getByTestId(/^ContactRow\.\d+$/).first();
const offlineStrip = () => phone.page.getByText('No network connection').filter({visible: true});
const failure = () => phone.page.getByText('Failed to retrieve data');

test('a phone that loses its connection says so, keeps what it shows and reads again when it is back', async () => {
  await logIn(phone, site);
  await openContacts();
  await contact().waitFor();
  await phone.setOnline(false);
  await offlineStrip().waitFor();
  await contact().waitFor();

  const name = {first_name: 'Aaron', last_name: 'Aas', display_name: 'Aaron Aas', sort_name: 'Aas, Aaron'};
  site.site.tables.add('Contact', {...name, contact_type: 'Individual', is_deleted: '0'});
  await phone.setOnline(true);
  await offlineStrip().waitFor({state: 'hidden'});
  await phone.page.getByText('Aaron Aas').waitFor();
});

test('a list that was opened offline comes with the connection', async () => {
  await logIn(phone, site);
  await phone.page.getByTestId('ProfileContacts').waitFor({state: 'attached'});
  await phone.setOnline(false);
  await openContacts();
  await failure().waitFor();
  await offlineStrip().waitFor();
  await phone.setOnline(true);
  await contact().waitFor();
});

test('so does a page whose code could not be fetched either', async () => {
  await logIn(phone, site);
  await phone.setOnline(false);
  await openContacts();
  await failure().waitFor();
  await offlineStrip().waitFor();
  await phone.setOnline(true);
  await contact().waitFor();
  phone.errors.length = 0;
});

test.each(['html', 'half-json', 'empty', 'nothing', 'silence', 503] as const)(
  'a site that answers with "%s" leads to a word about it, and another try to the data',
  async (answer) => {
    await phone.page.clock.install();
    await logIn(phone, site);
    site.next({entity: 'Contact', action: 'get', answer, times: 0});
    await openContacts();
    if (answer === 'silence') await phone.page.clock.runFor(30_000);
    await failure().waitFor();
    // Whether the report may hold what the site said.
    if (answer !== 'nothing' && answer !== 'silence') await phone.page.getByRole('button', {name: 'No'}).click();
    site.reset();
    await phone.page.getByTestId('EmptyScreenState.retryButton').filter({visible: true}).click();
    await contact().waitFor();
  },
);
