/**
 * The feed within an answer: all of it when it is said to be XML or nothing is said of it; else the RSS document that
 * a page wraps, or nothing.
 */
export const findFeed = (text: string, contentType: string): string => {
  if (!contentType || /xml/i.test(contentType)) return text;
  const start = text.lastIndexOf('<rss');
  const end = text.lastIndexOf('/rss>');
  return start < 0 || end < start ? '' : text.slice(start, end + '/rss>'.length);
};
