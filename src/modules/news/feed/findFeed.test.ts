import {findFeed} from './findFeed';

const feed = '<rss><channel/></rss>';
const page = `<html><p>The <rss> tag: </p><pre>${feed}</pre></html>`;

test.each([
  ['all of an XML document', 'application/rss+xml', page, page],
  ['all of an answer without a type', '', feed, feed],
  ['the last RSS document of a page', 'text/html', page, feed],
  ['nothing in a page without one', 'text/html', '<p>Soon.</p>', ''],
  ['nothing in a page with half of one', 'text/html', '</rss> <rss>', ''],
  ['no Atom feed in a page', 'text/html', '<feed/>', ''],
])('finds %s', (_, contentType, text, found) => {
  expect(findFeed(text, contentType)).toBe(found);
});
