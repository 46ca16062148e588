import {readStored, writeStored} from './storedEntry';
import {usePhone} from './usePhone';
import {visit} from './visit';

const stage = usePhone({phone: {width: 360, height: 640}});
beforeEach(() => stage.switchOn());

const tabs = () => stage.page.getByTestId('TabBar');
const openContacts = () => stage.page.getByRole('tab', {name: 'Contacts'}).click();
/** Those at the top: a list draws the rows below as time allows. */
const contactNames = async () => {
  const rows = stage.page.getByTestId(/^ContactRow\.\d+$/);
  await rows.first().waitFor();
  return (await rows.allInnerTexts()).slice(0, 5);
};

/** The app saves when it has been still for a second. */
const untilSaved = () => stage.phone.wait(2500);

/** Leaves half of what is stored under a key, as a worn-out phone might. */
const damage = async (key: string) => {
  const text = (await readStored(stage.page, key))!;
  await writeStored(stage.page, key, text.slice(0, text.length / 2));
};

test('a user finds the app as they left it, also with the site switched off', async () => {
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

test('a site that keeps the app waiting keeps nobody from it', async () => {
  await stage.startSite({site: 'private', contacts: 5});
  await stage.logIn();
  stage.site.next({answer: 'silence', times: 0});
  await stage.phone.open();
  await tabs().waitFor();
});

test('a visitor who closes the app right after choosing a site comes back to its tabs', async () => {
  await stage.startSite({contacts: 5});
  await visit(stage.phone, stage.site);
  await stage.phone.open();
  await tabs().waitFor();
  expect(await tabs().getByRole('tab').allInnerTexts()).toEqual(['Events', 'News', 'Petitions', 'Donate']);
});

test('damaged entries cost what they held and nothing more', async () => {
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

test('a full storage keeps nobody from working', async () => {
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
