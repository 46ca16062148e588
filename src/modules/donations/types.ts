import type {Id} from '#/core/utils/values';

/** A donation page of the site, as the site returns it. */
export type ContributionPage = {
  id: Id;
  title: string;
  /** URL of the page, which already has a query string. */
  page_URL: string;
  /** When the page closes, in the site's time zone. Not returned to visitors. */
  end_date?: string;
};
