export const news = {
  'news.newsScreen.screenTitle': 'News',
  'news.emptyScreen.title': 'No news found',
  'news.emptyScreen.error': 'Wrong news source',
};
