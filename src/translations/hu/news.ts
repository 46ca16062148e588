/*
 * Gives the Hungarian news texts, separating an empty list from a bad source.
 */
import type {news as english} from '../en/news';

export const news: typeof english = {
  'news.newsScreen.screenTitle': 'Hírek',
  'news.emptyScreen.title': 'Nincsenek hírek',
  'news.emptyScreen.error': 'Rossz hír forrás',
};
