import type {news as english} from '../en/news';

export const news: typeof english = {
  'news.newsScreen.screenTitle': 'Nieuws',
  'news.emptyScreen.title': 'Geen nieuws',
  'news.emptyScreen.error': 'Verkeerde nieuwsbron',
};
