import {pagesConfig, type PagesConfig} from '#/modules/donations/config';

/** Visitors aren't told when a page ends: the site itself says so when they open it. */
export const publicDonationsConfig = pagesConfig('id', 'title', 'page_URL');

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    publicDonations: PagesConfig;
  }
}
