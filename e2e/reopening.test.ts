import {readStored, writeStored} from './storedEntry';
import {usePhone} from './usePhone';
import {visit} from './visit';

const stage = usePhone({phone: {width: 360, height: 640}});
beforeEach(() => stage.switchOn());

const tabs = () => stage.page.getByTestId('TabBar');
const openContacts = () => stage.page.getByRole('tab', {name: 'Contacts'}).click();
/** Names of the first contacts. The rows further down may not be rendered yet. */
const contactNames = async () => {
  const rows = stage.page.getByTestId(/^ContactRow\.\d+$/);
  await rows.first().waitFor();
  return (await rows.allInnerTexts()).slice(0, 5);
};

/** The app saves after a second without changes. */
const untilSaved = () => stage.phone.wait(2500);

/** Cuts a stored entry in half, as a worn-out phone might. */
const damage = async (key: string) => {
  const text = (await readStored(stage.page, key))!;
  await writeStored(stage.page, key, text.slice(0, text.length / 2));
};

test('the app restores what the user has seen, even if the site is down', async () => {
  await stage.startSite({site: 'private', contacts: 40});
  await stage.logIn();
  await openContacts();
  const names = await contactNames();
  await untilSaved();
  await stage.site.close();

  await stage.phone.open();
  await tabs().waitFor();
  await openContacts();
  expect(await contactNames()).toEqual(names);
});

test("a site that doesn't answer doesn't delay the start", async () => {
  await stage.startSite({site: 'private', contacts: 5});
  await stage.logIn();
  stage.site.next({answer: 'silence', times: 0});
  await stage.phone.open();
  await tabs().waitFor();
});

test('the app also works in a browser that refuses to store anything', async () => {
  await stage.page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('The operation is insecure.', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', {get: refuse});
    Object.defineProperty(window, 'sessionStorage', {get: refuse});
    indexedDB.open = refuse;
  });
  await stage.startSite({site: 'private', contacts: 5});
  await stage.logIn();
});

test('a visitor who closes the app right after choosing a site comes back to its tabs', async () => {
  await stage.startSite({contacts: 5});
  await visit(stage.phone, stage.site);
  await stage.phone.open();
  await tabs().waitFor();
  expect(await tabs().getByRole('tab').allInnerTexts()).toEqual(['Events', 'News', 'Petitions', 'Donate']);
});

test('a damaged entry loses only its own data', async () => {
  await stage.startSite({site: 'private', contacts: 40});
  await stage.logIn();
  await openContacts();
  const names = await contactNames();
  await untilSaved();
  for (const key of ['contacts-data', 'global-data']) await damage(key);
  await stage.phone.open();
  await tabs().waitFor();
  await openContacts();
  expect(await contactNames()).toEqual(names);

  await untilSaved();
  await damage('auth-data');
  await stage.phone.open();
  await stage.page.getByTestId('auth.tooltip.skipButton').waitFor();
});

test('the app works with a full storage', async () => {
  await stage.startSite({site: 'private', contacts: 40});
  await stage.logIn();
  await stage.page.addInitScript(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError');
    };
  });
  await stage.phone.open();
  await openContacts();
  const names = await contactNames();
  await stage.phone.toBackground();
  await stage.phone.toForeground();
  await stage.phone.open();
  await openContacts();
  expect(await contactNames()).toEqual(names);
});
