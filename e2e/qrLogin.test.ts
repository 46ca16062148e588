import {showToCamera} from './cameraPicture';
import {usePhone} from './usePhone';

const stage = usePhone();

const openScanner = async (browserArguments: string[]) => {
  await stage.switchOn({browserArguments});
  await stage.page.clock.install();
  await stage.phone.open();
  await stage.page.getByTestId('auth.tooltip.skipButton').click();
  await stage.page.getByTestId('auth.buttonScanQR').click();
  await stage.page.getByTestId('auth.QRScannerScreen').waitFor();
};

test("a site's QR code opens its login form, filled in", async () => {
  await openScanner(
    showToCamera([`https://crm.example/login?domain=${stage.site.url}&login=staff&password=fernhop-demo`]),
  );
  const {page} = stage;
  await page.getByTestId('auth.buttonTitle').click();
  await page.getByRole('button', {name: 'No', exact: true}).click();
  await page.getByTestId('TabBar').waitFor();
});

test('an unknown QR code is refused once, and again after a pause', async () => {
  await openScanner(showToCamera(['https://shop.example/?offer=5']));
  const {page} = stage;
  const notices = page.getByText('Invalid QR code.');
  await notices.waitFor();
  await page.waitForTimeout(600);
  expect(await notices.count()).toBe(1);
  await page.clock.runFor(5000);
  await notices.nth(1).waitFor();
  await page.getByTestId('auth.QRBackButton').click();
  await page.getByTestId('auth.websiteUrlInputFirst').waitFor();
});

test('without the camera the screen says where to allow it', async () => {
  await openScanner([]);
  await stage.page.getByText('You can grant this permission in Settings').waitFor();
  expect(await stage.page.locator('video').count()).toBe(0);
});
