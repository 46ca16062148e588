/*
 * Spanish texts for the news screen, with separate messages for an empty feed and an incorrect
 * source.
 */
import type {news as english} from '../en/news';

export const news: typeof english = {
  'news.newsScreen.screenTitle': 'Noticias',
  'news.emptyScreen.title': 'No hay noticias',
  'news.emptyScreen.error': 'Fuente incorrecta de noticias',
};
