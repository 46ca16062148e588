import type {DemoSite} from '../demo-site/server';
import type {Phone} from './phone';

/** Ends the tips of the first visit, if they stand there. */
export const skipTips = async ({page}: Phone) => {
  const skip = page.getByTestId('auth.tooltip.skipButton');
  await skip.or(page.getByTestId('auth.websiteUrlInputFirst')).first().waitFor();
  if (await skip.isVisible()) await skip.click();
};

/** From a freshly opened app to a site: its login form or, where it has any, its public tabs. */
export const connect = async (phone: Phone, site: Pick<DemoSite, 'url'>) => {
  await phone.open();
  await skipTips(phone);
  await phone.page.getByTestId('auth.websiteUrlInputFirst').fill(site.url);
  await phone.page.getByTestId('auth.buttonConfirmWebsite').click();
};
