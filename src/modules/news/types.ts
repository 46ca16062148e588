/** One entry of the site's feed, with its texts ready for display. Missing ones are empty strings. */
export type Article = {
  title: string;
  category: string;
  description: string;
  author: string;
  /** The publication date in the feed's own format. */
  published: string;
  /** URL of the article's page. */
  link: string;
  picture: string;
};
