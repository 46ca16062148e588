import type {news as english} from '../en/news';

export const news: typeof english = {
  'news.newsScreen.screenTitle': 'Neuigkeiten',
  'news.emptyScreen.title': 'Keine Nachrichten',
  'news.emptyScreen.error': 'Falsche Nachrichtenquelle',
};
