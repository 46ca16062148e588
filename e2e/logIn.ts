import type {DemoSite} from '../demo-site/server';
import {PASSWORD} from '../demo-site/site/accounts';
import type {Phone} from './phone';

/** From a freshly opened app to the main tabs of a site without a public area, without a PIN. */
export const logIn = async ({page, open}: Phone, site: Pick<DemoSite, 'url'>, login = 'staff') => {
  await open();
  const skipTips = page.getByTestId('auth.tooltip.skipButton');
  await skipTips.or(page.getByTestId('auth.websiteUrlInputFirst')).first().waitFor();
  if (await skipTips.isVisible()) await skipTips.click();
  await page.getByTestId('auth.websiteUrlInputFirst').fill(site.url);
  await page.getByTestId('auth.buttonConfirmWebsite').click();
  await page.getByTestId('auth.fieldLabels.login').fill(login);
  await page.getByTestId('auth.fieldLabels.password').fill(PASSWORD);
  await page.getByTestId('auth.buttonTitle').click();
  await page.getByRole('button', {name: 'No', exact: true}).click();
  await page.getByRole('tablist').waitFor();
};
