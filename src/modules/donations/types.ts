import type {Id} from '#/core/utils/values';

/** A page of the site on which people give, as the site sends it. */
export type ContributionPage = {
  id: Id;
  title: string;
  /** Address of the page; it has a query already. */
  page_URL: string;
  /** The site's time after which the page takes no more money. Visitors aren't told. */
  end_date?: string;
};
