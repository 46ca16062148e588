/** One entry of the site's feed, with its texts ready for display. What the feed leaves out is empty. */
export type Article = {
  title: string;
  category: string;
  description: string;
  author: string;
  /** When it was published, as the feed writes it. */
  published: string;
  /** Address of its page. */
  link: string;
  picture: string;
};
