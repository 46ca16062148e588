import {startTestServer, type TestServer} from '#/testing/startTestServer';

import {fetchArticles, UnreachableError} from './api';

let site: TestServer;
beforeAll(async () => (site = await startTestServer()));
afterAll(() => site.close());

test.each([
  [503, true],
  [404, false],
])('a web page instead of the feed, with status %i, is worth another try: %s', async (status, mayBeGone) => {
  site.reset();
  site.answer('/feed', '<html>Down for maintenance</html>', {status, headers: {'Content-Type': 'text/html'}});
  const failure = await fetchArticles(`${site.url}/feed`, new AbortController().signal).catch((error) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(failure instanceof UnreachableError).toBe(mayBeGone);
});
