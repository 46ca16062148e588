import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from './logIn';
import {switchOnPhone, type Phone} from './phone';
import {readStored, writeStored} from './storedEntry';
import {visit} from './visit';

jest.setTimeout(60_000);

let site: DemoSite;
let phone: Phone;

beforeEach(async () => {
  phone = await switchOnPhone({width: 360, height: 640});
});
afterEach(async () => {
  const {errors} = phone;
  await phone.switchOff();
  await site.close().catch(() => {});
  expect(errors).toEqual([]);
});

const tabs = () => phone.page.getByRole('tablist');
const openContacts = () => phone.page.getByRole('tab', {name: 'Contacts'}).click();
/** Those at the top: a list draws the rows below as time allows. */
const contactNames = async () => {
  const rows = phone.page.getByTestId(/^ContactRow\.\d+$/);
  await rows.first().waitFor();
  return (await rows.allInnerTexts()).slice(0, 5);
};

/** The app saves when it has been still for a second. */
const untilSaved = () => phone.page.waitForTimeout(2500);

/** Leaves half of what is stored under a key, as a worn-out phone might. */
const damage = async (key: string) => {
  const text = (await readStored(phone.page, key))!;
  await writeStored(phone.page, key, text.slice(0, text.length / 2));
};

test('a user finds the app as they left it, also with the site switched off', async () => {
  site = await startDemoSite({site: 'private', contacts: 40});
  await logIn(phone, site);
  await openContacts();
  const names = await contactNames();
  await untilSaved();
  await site.close();

  await phone.open();
  await tabs().waitFor();
  await openContacts();
  expect(await contactNames()).toEqual(names);
});

test('a site that keeps the app waiting keeps nobody from it', async () => {
  site = await startDemoSite({site: 'private', contacts: 5});
  await logIn(phone, site);
  site.next({answer: 'silence', times: 0});
  await phone.open();
  await tabs().waitFor();
});

test('a visitor who closes the app right after choosing a site comes back to its tabs', async () => {
  site = await startDemoSite({contacts: 5});
  await visit(phone, site);
  await phone.open();
  await tabs().waitFor();
  expect(await phone.page.getByRole('tab').allInnerTexts()).toEqual(['Events', 'News', 'Petitions', 'Donate']);
});

test('damaged entries cost what they held and nothing more', async () => {
  site = await startDemoSite({site: 'private', contacts: 40});
  await logIn(phone, site);
  await openContacts();
  const names = await contactNames();
  await untilSaved();
  for (const key of ['contacts-data', 'global-data']) await damage(key);
  await phone.open();
  await tabs().waitFor();
  await openContacts();
  expect(await contactNames()).toEqual(names);

  await untilSaved();
  await damage('auth-data');
  await phone.open();
  await phone.page.getByTestId('auth.tooltip.skipButton').waitFor();
});

test('a full storage keeps nobody from working', async () => {
  site = await startDemoSite({site: 'private', contacts: 40});
  await logIn(phone, site);
  await phone.page.addInitScript(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError');
    };
  });
  await phone.open();
  await openContacts();
  const names = await contactNames();
  await phone.toBackground();
  await phone.toForeground();
  await phone.open();
  await openContacts();
  expect(await contactNames()).toEqual(names);
});
