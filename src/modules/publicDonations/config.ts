import {pagesConfig, type PagesConfig} from '#/modules/donations/config';

/** Without `end_date`, which visitors can't read. The site's own page says so if it has closed. */
export const publicDonationsConfig = pagesConfig('id', 'title', 'page_URL');

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    publicDonations: PagesConfig;
  }
}
