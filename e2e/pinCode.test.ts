import {connect} from './connect';
import {submitLogin} from './logIn';
import {usePhone} from './usePhone';

const PIN = '2580';
const MINUTE = 60_000;

const stage = usePhone();

const pad = () => stage.page.getByTestId('PinCodeScreen');
const tabs = () => stage.page.getByRole('tablist').and(stage.page.getByTestId('TabBar'));

const tap = async (pin: string) => {
  for (const digit of pin) await pad().getByRole('button', {name: digit, exact: true}).click();
};

/** Logs in and chooses to set a PIN. */
const chooseToHavePin = async () => {
  await stage.switchOn();
  await stage.page.clock.install();
  await connect(stage.phone, stage.site);
  await submitLogin(stage.phone, 'staff');
  await stage.page.getByRole('button', {name: 'Yes', exact: true}).click();
  await pad().waitFor();
};

const tapWrong = async (pin: string) => {
  await tap(pin);
  // Wait until the entry is rejected and cleared, or the pad is locked.
  await stage.page.locator('[aria-valuenow="0"]').or(pad().getByRole('timer')).waitFor();
};

const startWithPin = async () => {
  await chooseToHavePin();
  await tap(PIN);
  await pad().getByText('2 - Confirm your PIN Code').waitFor();
  await tap(PIN);
  await tabs().waitFor();
};

const leaveFor = async (time: number) => {
  await stage.phone.toBackground();
  await stage.page.clock.fastForward(time);
  await stage.phone.toForeground();
};

/** Returns everything that the browser has stored for the app. */
const readStorage = async () => {
  const settled = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const texts: unknown[] = [{...localStorage}, {...sessionStorage}];
  for (const {name} of await indexedDB.databases()) {
    const database = await settled(indexedDB.open(name!));
    for (const store of Array.from(database.objectStoreNames)) {
      const entries = database.transaction(store).objectStore(store);
      texts.push(await settled(entries.getAllKeys()), await settled(entries.getAll()));
    }
    database.close();
  }
  return JSON.stringify(texts);
};

test('a PIN is set, and never stored in plain text', async () => {
  await chooseToHavePin();
  await tap(PIN);
  await pad().getByText('2 - Confirm your PIN Code').waitFor();
  await tap('2581');
  await pad().getByText('1 - Create a PIN Code').waitFor();
  await stage.page.keyboard.type('258');
  await stage.page.keyboard.press('Backspace');
  await stage.page.keyboard.type('80');
  await pad().getByText('2 - Confirm your PIN Code').waitFor();
  await stage.page.keyboard.type(PIN);
  await tabs().waitFor();

  await stage.phone.toBackground();
  const stored = await stage.page.evaluate(readStorage);
  expect(stored).toContain('pin-code-data');
  expect(stored).not.toMatch(new RegExp(`\\b${PIN}\\b`));
  expect(await stage.page.evaluate(() => window.fernhopPlatform.appInfo.isObscured)).toBe(true);
});

test('the PIN is required after a minute away and at each launch, and the app is covered meanwhile', async () => {
  await startWithPin();
  const cover = stage.page.getByTestId('away-cover');
  await stage.phone.toBackground();
  await cover.waitFor();
  await stage.phone.toForeground();
  await cover.waitFor({state: 'detached'});
  await leaveFor(MINUTE - 5000);
  await cover.waitFor({state: 'detached'});
  expect(await pad().count()).toBe(0);
  await leaveFor(MINUTE);
  await pad().waitFor();
  expect(await tabs().count()).toBe(0);
  await stage.page.keyboard.press('Tab');
  expect(await pad().locator(':focus').count()).toBe(1);
  await stage.phone.pressBack();
  await tap(PIN);
  await tabs().waitFor();

  await stage.phone.open();
  await pad().waitFor();
  expect(await tabs().count()).toBe(0);
  await tap(PIN);
  await tabs().waitFor();
});

test('a question left open is cancelled, so that nobody else can answer it', async () => {
  await startWithPin();
  const {page} = stage;
  await page.getByRole('button', {name: 'Menu'}).click();
  await page.getByTestId('MoreScreen.settings').click();
  await page.getByTestId('MoreScreen.selectAppLanguageButton').click();
  await page.getByRole('radio', {name: 'Deutsche'}).click();
  await page.getByRole('alertdialog').waitFor();
  await leaveFor(MINUTE);
  await pad().waitFor();
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  await tap(PIN);
  await page.getByRole('radio', {name: 'Language of the system', checked: true}).waitFor();
});

test.each([
  ['opens the app', true],
  ['leads to the PIN pad if it fails', false],
])("the phone's own fingerprint or face check %s", async (_, succeeds) => {
  await startWithPin();
  await stage.page.addInitScript(`window.fernhopPlatform = {biometrics: {isAvailable: true, succeeds: ${succeeds}}}`);
  await stage.phone.open();
  await (succeeds ? tabs() : pad().getByText('Enter your PIN Code')).waitFor();
  expect(await pad().count()).toBe(succeeds ? 0 : 1);
});

test('three wrong entries lock the app for five minutes, even after a restart', async () => {
  await startWithPin();
  await stage.phone.open();
  for (const pin of ['1111', '2222', '3333']) await tapWrong(pin);
  await pad().getByText('Maximum attempts reached').waitFor();

  await stage.page.clock.runFor(2 * MINUTE);
  await stage.phone.open();
  await pad()
    .getByText(/^2:5\d$/)
    .waitFor();
  expect(await pad().getByRole('button', {name: '1', exact: true}).count()).toBe(0);

  await stage.page.clock.runFor(3 * MINUTE);
  await pad().getByText('Enter your PIN Code').waitFor();
  // The count has started again, so one more wrong entry doesn't lock it.
  await tapWrong('1111');
  await tap(PIN);
  await tabs().waitFor();
});

test('a user who has forgotten the PIN can log out, which deletes it', async () => {
  await startWithPin();
  await stage.phone.open();
  await pad().getByRole('button', {name: 'Log Out'}).click();
  await stage.page.getByRole('button', {name: 'Yes'}).click();
  await stage.page.getByTestId('auth.fieldLabels.login').waitFor();
  expect(await pad().count()).toBe(0);

  await submitLogin(stage.phone, 'staff');
  await stage.page.getByRole('button', {name: 'No', exact: true}).click();
  await tabs().waitFor();
  await stage.phone.open();
  await tabs().waitFor();
  expect(await pad().count()).toBe(0);
});
