/*
 * Gives the Italian news texts, with separate messages for no news and a wrong source.
 */
import type {news as english} from '../en/news';

export const news: typeof english = {
  'news.newsScreen.screenTitle': 'Notizie',
  'news.emptyScreen.title': 'Nessuna notizia',
  'news.emptyScreen.error': 'Sorgente notizie sbagliata',
};
