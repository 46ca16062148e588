import {findFeed} from './findFeed';

const feed = '<rss><channel/></rss>';
const page = `<html><p>The <rss> tag: </p><pre>${feed}</pre></html>`;

test.each([
  ['the whole of an XML document', 'application/rss+xml', page, page],
  ['the whole of a response without a content type', '', feed, feed],
  ['the last RSS document in a web page', 'text/html', page, feed],
  ['nothing in a web page without a feed', 'text/html', '<p>Soon.</p>', ''],
  ['nothing in a web page with an incomplete feed', 'text/html', '</rss> <rss>', ''],
  ['no Atom feed in a web page', 'text/html', '<feed/>', ''],
])('finds %s', (_, contentType, text, found) => {
  expect(findFeed(text, contentType)).toBe(found);
});
