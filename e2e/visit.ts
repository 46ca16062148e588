import type {DemoSite} from '../demo-site/server';
import type {Phone} from './phone';

/** From a freshly opened app to the tabs that a site shows without a login. */
export const visit = async ({page, open}: Phone, site: Pick<DemoSite, 'url'>) => {
  await open();
  const skipTips = page.getByTestId('auth.tooltip.skipButton');
  await skipTips.or(page.getByTestId('auth.websiteUrlInputFirst')).first().waitFor();
  if (await skipTips.isVisible()) await skipTips.click();
  await page.getByTestId('auth.websiteUrlInputFirst').fill(site.url);
  await page.getByTestId('auth.buttonConfirmWebsite').click();
  await page.getByRole('tablist').waitFor();
};
