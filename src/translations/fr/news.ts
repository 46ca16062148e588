/*
 * French texts for the news screen, separating an empty feed from a wrong source.
 */
import type {news as english} from '../en/news';

export const news: typeof english = {
  'news.newsScreen.screenTitle': 'Nouvelles',
  'news.emptyScreen.title': 'Pas de nouvelles',
  'news.emptyScreen.error': 'Mauvaise source de nouvelles',
};
