/*
 * Ukrainian texts for the news screen, with separate wordings for no news and for a wrong source.
 */
import type {news as english} from '../en/news';

export const news: typeof english = {
  'news.newsScreen.screenTitle': 'Новини',
  'news.emptyScreen.title': 'Новини відсутні',
  'news.emptyScreen.error': 'Неправильне джерело новин',
};
