import {startDemoSite, type DemoSite} from '../demo-site/server';
import {showToCamera} from './cameraPicture';
import {switchOnPhone, type Phone} from './phone';

jest.setTimeout(30_000);

let site: DemoSite;
let phone: Phone;

beforeAll(async () => {
  site = await startDemoSite({site: 'private', contacts: 5});
});
afterAll(() => site.close());
afterEach(() => phone.switchOff());

const openScanner = async (browserArguments: string[]) => {
  phone = await switchOnPhone({browserArguments});
  await phone.page.clock.install();
  await phone.open();
  await phone.page.getByTestId('auth.tooltip.skipButton').click();
  await phone.page.getByTestId('auth.buttonScanQR').click();
  await phone.page.getByTestId('auth.QRScannerScreen').waitFor();
};

test("a site's code leads to its login form, filled in", async () => {
  await openScanner(showToCamera(`https://crm.example/login?domain=${site.url}&login=staff&password=fernhop-demo`));
  const {page} = phone;
  await page.getByTestId('auth.buttonTitle').click();
  await page.getByRole('button', {name: 'No', exact: true}).click();
  await page.getByRole('tablist').waitFor();
  expect(phone.errors).toEqual([]);
});

test('a foreign code is refused once, and again after a pause', async () => {
  await openScanner(showToCamera('https://shop.example/?offer=5'));
  const {page} = phone;
  const notices = page.getByText('Invalid QR code.');
  await notices.waitFor();
  await page.waitForTimeout(600);
  expect(await notices.count()).toBe(1);
  await page.clock.runFor(5000);
  await notices.nth(1).waitFor();
  await page.getByTestId('auth.QRBackButton').click();
  await page.getByTestId('auth.websiteUrlInputFirst').waitFor();
  expect(phone.errors).toEqual([]);
});

test('without the camera the screen says where to allow it', async () => {
  await openScanner([]);
  await phone.page.getByText('You can grant this permission in Settings').waitFor();
  expect(await phone.page.locator('video').count()).toBe(0);
});
