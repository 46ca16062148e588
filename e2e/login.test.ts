/*
 * These tests drive the login in a browser page: entering a site's address, explaining faulty
 * sites, checking the password and an SMS code, and the ways in which a login ends. A phone is
 * switched on before each test and kept in a variable that the helpers read when they are called,
 * so the helpers work only within a test. Where the login itself is tested, connect and
 * submitLogin are called one after the other; elsewhere a single call goes through all of it.
 * Changes on the server, such as a revoked key, are made through the stage's site, and the tests
 * then wait for the page or the stored data to follow.
 */
import type {Page} from 'playwright-core';

import {PASSWORD} from '../demo-site/site/accounts';
import {connect, skipTips} from './connect';
import {addKnownContacts} from './knownContacts';
import {logIn, submitLogin} from './logIn';
import {giveKeyboard, raiseKeyboard} from './onScreenKeyboard';
import type {Phone} from './phone';
import {readStoredNames} from './storedEntry';
import {until} from './until';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 5}});
let phone: Phone;
beforeEach(async () => {
  phone = await stage.switchOn();
});

/** Logs in and fills in a contact's new note without saving it. */
const openNote = async () => {
  // The contact is added before the login, so it is on the site by the time the list is opened.
  // Its id is part of the row's test id, and it is returned so that a test can look up the notes
  // of this contact on the server.
  const {nothing: contact} = addKnownContacts(stage.site);
  await stage.logIn();
  await phone.page.getByRole('tab', {name: 'Contacts'}).click();
  // The order matters, as each press brings up the page or menu that holds the next control.
  for (const step of [
    `ContactRow.${contact}`,
    'HeaderButtonsRow.more',
    'MoreFeaturesModal.notes',
    'NotesScreen.addNote',
  ]) {
    await stage.press(step);
  }
  await stage.type('CreateNoteScreen.noteSubject', 'Key');
  await stage.type('CreateNoteScreen.note', 'Back in May.');
  return {contact};
};

/** Opens the settings in another window of the same browser. */
const openSettingsElsewhere = async () => {
  // Pages of one browser context share their storage, so the new window finds the user logged in.
  // A page in a new context would start without a login.
  const page = await phone.page.context().newPage();
  await page.goto(phone.page.url());
  for (const button of [page.getByRole('button', {name: 'Menu'}), page.getByTestId('MoreScreen.settings')]) {
    await button.click();
    // Otherwise the next press would count as a double tap.
    await page.waitForTimeout(1000);
  }
  return page;
};

test('tips lead a new user through the first page, once', async () => {
  const {page, open} = phone;
  await open();
  await page.getByTestId('auth.tooltip.first').click();
  await page.getByTestId('auth.tooltip.nextButton').click();
  await page.getByTestId('auth.tooltip.startButton').click();
  await page.getByTestId('auth.websiteUrlInputFirst').waitFor();
  // The second opening must lead straight to the address field, with no press on a tip in between.
  // This shows that the app remembers the finished tips.
  await open();
  await page.getByTestId('auth.websiteUrlInputFirst').waitFor();
});

test('an invalid or unreachable address is reported below the field', async () => {
  const {page, open} = phone;
  await open();
  await skipTips(phone);
  const field = page.getByTestId('auth.websiteUrlInputFirst');
  // Puts an address into the field, confirms it and waits for the message. fill replaces the
  // former text, so the attempts don't add up.
  const tryAddress = async (typed: string, answer: string) => {
    await field.fill(typed);
    await page.getByTestId('auth.buttonConfirmWebsite').click();
    await page.getByText(answer).waitFor();
  };
  await tryAddress('', 'Enter Quillery site URL');
  await tryAddress('crm.example.org/crm', 'Quillery site URL is not valid');
  await tryAddress('http://127.0.0.1:1', 'Unable to connect to the server');
  await tryAddress(' 127.0.0.1:1/ ', 'Unable to connect to the server');
  expect(await field.inputValue()).toBe('https://127.0.0.1:1');
});

// A row holds the kind of site to start, a part of the heading that the app must show, and the
// anchor in the help page that explains this fault.
test.each([
  ['no-crm', 'Quillery is not found', 'not_installed_quillery'],
  ['no-extension', 'FernhopAPI extension is not found', 'not_installed_fernhopapi'],
  ['no-plugin', 'additional WP plugin is not installed', 'not_installed_wp_plugin'],
  ['wrong-folder', 'not installed properly', 'wrong_installed_fernhopapi'],
  ['other-site', 'wrong response from server', 'not_installed_quillery_or_fernhopapi'],
])('the fault of the site "%s" is explained, with help and a way back', async (site, caption, help) => {
  const {page} = phone;
  const {url} = await stage.startSite({site});
  await connect(phone, {url});
  await page.getByRole('heading', {name: caption}).waitFor();
  await page.getByTestId('auth.setupErrors.helpButton').click();
  expect(await page.evaluate(() => window.fernhopPlatform.links.opened.join())).toMatch(
    new RegExp(`^https://.*#${help}$`),
  );
  await page.getByRole('button', {name: 'Back'}).click();
  // The way back keeps the address, so the user can correct it instead of typing it again.
  expect(await page.getByTestId('auth.websiteUrlInputFirst').inputValue()).toBe(url);
});

test('the old address of a site that has moved leads to the new one, where the login goes', async () => {
  const {page} = phone;
  const {url} = stage.site;
  const old = 'http://crm.example.org';
  // Answers for the old host within the browser, so no such host has to exist. Only the start of
  // the address is exchanged: a request for a path below the old address is sent to the same path
  // below the new one.
  await page.route(`${old}/**`, (route) => {
    // The redirect leads to another origin, and the browser follows it for a script only if the
    // redirecting answer itself allows access from other origins.
    const headers = {'Access-Control-Allow-Origin': '*', Location: route.request().url().replace(old, url)};
    return route.fulfill({status: 301, headers});
  });
  await connect(phone, {url: old});
  await page.getByTestId('auth.domainValue').getByText(url).waitFor();
  await submitLogin(phone, 'staff');
  await page.getByText('Set a PIN Code?').waitFor();
});

test('on a small screen the keyboard covers neither the password nor the button', async () => {
  const {page} = phone;
  await page.setViewportSize({width: 360, height: 640});
  await giveKeyboard(page);
  await connect(phone, stage.site);
  await page.getByTestId('auth.fieldLabels.password').focus();
  await raiseKeyboard(page, 280);
  // Asked repeatedly, since the page may need a moment to scroll after the keyboard has come up.
  await until(async () => {
    const password = await page.getByTestId('auth.fieldLabels.password').boundingBox();
    const button = await page.getByTestId('auth.buttonTitle').boundingBox();
    // The keyboard takes the lowest 280 of 640 pixels, so the button must end above 360. The
    // password field must not be pushed out at the top in exchange.
    return password!.y > 0 && button!.y + button!.height < 640 - 280;
  });
});

test('a wrong password can be corrected, and the right one appears in no log and no address', async () => {
  const {page} = phone;
  const said: string[] = [];
  // The listener is added before the app connects, so that messages from the first steps are
  // collected as well.
  page.on('console', (message) => said.push(message.text()));
  const {site} = stage;
  await connect(phone, site);
  await submitLogin(phone, 'staff', 'guessed');
  await page.getByText('Login or Password is incorrect').waitFor();
  await submitLogin(phone, 'staff');
  await page.getByText('Set a PIN Code?').waitFor();
  expect(said.join()).not.toContain(PASSWORD);
  // Only paths and queries are compared, because these make up the address. What a request carries
  // in its body isn't looked at here.
  expect(JSON.stringify(site.requests.map(({path, query}) => [path, query]))).not.toContain(PASSWORD);
});

test('a login is confirmed by the code from an SMS', async () => {
  const {page} = phone;
  const {site} = stage;
  await connect(phone, site);
  await submitLogin(phone, 'sms');
  // One field and one button serve both for the phone number and for the code. What is sent
  // therefore depends on the step that the page is in.
  const send = async (text: string) => {
    await page.getByTestId('auth.secondaryAuth.input').fill(text);
    await page.getByTestId('auth.secondaryAuth.button').click();
  };
  await send('123');
  await page.getByText('The user profile connected to a different phone number').waitFor();
  await send('+44 20 7946 0103');
  // The button for a new code shows that the number was accepted. Without this wait, the code
  // could be typed while the page still expects a number.
  await page.getByTestId('auth.secondaryAuth.getCode').waitFor();
  await send('1111');
  await page.getByText('Code is incorrect').waitFor();
  await page.getByTestId('auth.secondaryAuth.getCode').click();
  await page.getByText('Please enter your phone number').waitFor();
  // Asking for a new code leads back to the number, and the message about the former code must not
  // stay there.
  expect(await page.getByText('Code is incorrect').count()).toBe(0);
  await send('+44 20 7946 0103');
  await page.getByTestId('auth.secondaryAuth.getCode').waitFor();
  await send('2468');
  await page.getByText('Set a PIN Code?').waitFor();
});

test('a user without access is told so, and can go to another site', async () => {
  const {page} = phone;
  await connect(phone, stage.site);
  await submitLogin(phone, 'outsider');
  await page.getByRole('heading', {name: "You don't have access"}).waitFor();
  await page.getByRole('button', {name: 'Back'}).click();
  await page.getByText('Change server?').waitFor();
  await page.getByRole('button', {name: 'OK'}).click();
  await page.getByTestId('auth.websiteUrlInputFirst').waitFor();
});

test('a user whose key was revoked is logged out, and all their data is deleted', async () => {
  const {page, open} = phone;
  const {site} = stage;
  await logIn(phone, site);
  await phone.toBackground();
  // The contacts must be stored before the key is revoked. Otherwise the check below could succeed
  // because there was nothing to delete.
  await until(async () => (await readStoredNames(page)).includes('contacts-data'));

  site.site.revokeKeys('staff');
  await open();
  // This button appears when the site's settings have been fetched again.
  await page.getByTestId('auth.createAccountButton').waitFor();
  // The address of the site outlasts the logout, but the login name doesn't.
  expect(await page.getByTestId('auth.domainValue').textContent()).toBe(site.url);
  expect(await page.getByTestId('auth.fieldLabels.login').inputValue()).toBe('');
  // Comparing the joined names demands that exactly these two are left, in this order. Waiting for
  // contacts-data to vanish would overlook other remains.
  await until(async () => (await readStoredNames(page)).join() === 'auth-data,global-data');

  await open();
  await submitLogin(phone, 'member');
  await page.getByText('Set a PIN Code?').waitFor();
});

test('a user whose login ends during a save is told that nothing was saved', async () => {
  const {contact} = await openNote();
  // The key is revoked only when the form is filled in, so the user has a change to lose when the
  // login ends.
  stage.site.site.revokeKeys('staff');
  await stage.press('saveNoteButton');
  await phone.page.getByText('Please log in again. Your last changes were not saved.').waitFor();
  expect(stage.site.site.tables.where('Note', 'entity_id', contact)).toEqual([]);
});

test('a logout applies to all windows of a browser, after a running save, and so does a login', async () => {
  await openNote();
  const {page} = phone;
  const other = await openSettingsElsewhere();
  const loginOf = (window: Page) => window.getByTestId('auth.fieldLabels.login');
  // The executor of a promise runs at once, so release is already the real resolve function when
  // the next statement is reached. The empty function only gives the variable a value and a type.
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  // Holds the request that creates the note until release is called, which keeps the save running
  // for as long as the test needs. It has to be in place before the save button is pressed.
  await page.route(/entity=Note&action=create/, (route) => released.then(() => route.continue()));
  await stage.press('saveNoteButton');
  await other.getByTestId('MoreScreen.logoutButton').click();
  await loginOf(other).waitFor();
  // That something doesn't happen can't be waited for, so the first window gets a second in which
  // it could wrongly show the login.
  await page.waitForTimeout(1000);
  expect(await loginOf(page).count()).toBe(0);
  release();
  await loginOf(page).waitFor();

  // The copy of the phone differs only in its page, which makes submitLogin type into the other
  // window. The first window must then show the tabs without any input of its own.
  await submitLogin({...phone, page: other}, 'member');
  await page.getByTestId('TabBar').waitFor();
});

test("Back to a page that was left before a logout in another window doesn't show the former user's data", async () => {
  const {page} = phone;
  // Browsers keep such a page, but report no change to it until it is shown again.
  await page.addInitScript(() => {
    // Listeners for storage events are dropped, so this page doesn't hear of the logout through
    // them. The script is added before the login because it takes effect when a page loads, and it
    // applies to this page only: the other window listens as usual.
    const add = window.addEventListener;
    window.addEventListener = (type: string, ...rest: [any]) => {
      if (type !== 'storage') add(type, ...rest);
    };
  });
  await stage.logIn();
  const other = await openSettingsElsewhere();
  await other.getByTestId('MoreScreen.logoutButton').click();
  // Repeated, as the other window may still be logging out.
  await until(async () => {
    // The event is sent by hand in place of a real return to the page. A reload during the call
    // makes evaluate fail, which is ignored because the next round asks again.
    await page.evaluate(() => dispatchEvent(new Event('pageshow'))).catch(() => {}); // The page may be reloading.
    return page.getByTestId('auth.fieldLabels.login').isVisible();
  });
});
