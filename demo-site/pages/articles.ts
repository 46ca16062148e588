/*
 * Holds five fixed sample articles and dates them back from a time that the caller passes in. The
 * drafts carry an age in hours instead of a number and a date, and `articlesOf` adds both. The two
 * address helpers build the absolute links that the feed writers put into their items.
 */
import {SITE_ADDRESS} from '../site/address';

export interface Article {
  number: number;
  title: string;
  category: string;
  author?: string;
  /** HTML, as the editors of the site wrote it. */
  text: string;
  /**
   * A file name such as `logo-3.png`, which `articlePicture` turns into an address.
   */
  picture?: string;
  published: Date;
}

const HOUR = 3_600_000;

type Draft = Omit<Article, 'number' | 'published'> & {hoursAgo: number};

const DRAFTS: Draft[] = [
  {
    title: 'Summer fair: who bakes a cake?',
    category: 'Events, Volunteering, Food',
    author: 'Imogen Whitaker',
    text: '<p>We need <b>40 cakes</b> &amp; a few tables. Write to the caf&eacute; team!</p>',
    picture: 'logo-3.png',
    hoursAgo: 3,
  },
  {
    title: 'The repair café\n  opens again',
    category: 'Workshops',
    author: 'Kwame Hughes',
    text: '<p>Toasters, trousers, toys:</p><ul><li>bring them along</li><li>we mend them together</li></ul>',
    picture: 'logo-8.png',
    hoursAgo: 27,
  },
  {
    title: 'Нові друзі в нашому районі',
    category: 'Neighbours',
    text: '<p>Щосереди о 18:00 ми разом п’ємо чай і вчимо мови.</p>',
    hoursAgo: 75,
  },
  {
    title: 'Fish & chips evening raised £ 640',
    category: 'Fundraising',
    author: 'Harriet Barlow',
    text: '<p>Thank you! 5 &lt; 6: we are nearly there with the new roof.</p>',
    hoursAgo: 200,
  },
  {
    title: 'Minutes of the annual meeting',
    category: 'Board',
    text: `<p>All decisions in short. ${'The board thanks everybody who came and who helped. '.repeat(12)}</p>`,
    hoursAgo: 1100,
  },
];

/**
 * The number is the draft's place counted from 1, so moving a draft changes its article's address.
 * The drafts run from newest to oldest, and the result keeps that order. At 27 hours, the second
 * article appears a day and three hours before `now`.
 */
export const articlesOf = (now: Date): Article[] =>
  DRAFTS.map(({hoursAgo, ...draft}, i) => ({
    ...draft,
    number: i + 1,
    published: new Date(now.getTime() - hoursAgo * HOUR),
  }));

export const articleAddress = ({number}: Article): string => `${SITE_ADDRESS}/news/articles/${number}`;

export const articlePicture = (picture: string): string =>
  `${SITE_ADDRESS}/index.php?page=Quillery&q=quillery/contact/imagefile&photo=${picture}`;
