import type {DemoSite} from '../demo-site/server';
import type {Phone} from './phone';

/** Skips the tips for new users, if they are shown. */
export const skipTips = async ({page}: Phone) => {
  const skip = page.getByTestId('auth.tooltip.skipButton');
  await skip.or(page.getByTestId('auth.websiteUrlInputFirst')).first().waitFor();
  if (await skip.isVisible()) await skip.click();
};

/** Opens the app and connects it to a site, which leads to the site's public tabs, if any, or to its login form. */
export const connect = async (phone: Phone, site: Pick<DemoSite, 'url'>) => {
  await phone.open();
  await skipTips(phone);
  await phone.page.getByTestId('auth.websiteUrlInputFirst').fill(site.url);
  await phone.page.getByTestId('auth.buttonConfirmWebsite').click();
};
