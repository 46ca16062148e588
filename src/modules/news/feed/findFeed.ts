/**
 * Returns the feed within a response: all of it if the content type is XML or missing, otherwise an RSS document that
 * is embedded in the page, or an empty string.
 */
export const findFeed = (text: string, contentType: string): string => {
  if (!contentType || /xml/i.test(contentType)) return text;
  const start = text.lastIndexOf('<rss');
  const end = text.lastIndexOf('/rss>');
  return start < 0 || end < start ? '' : text.slice(start, end + '/rss>'.length);
};
