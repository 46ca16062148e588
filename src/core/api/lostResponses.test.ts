import {startTestServer, type TestServer} from '#/testing/startTestServer';

import {deleteOnce} from './lostResponses';
import {RestApi} from './RestApi';

let site: TestServer;
beforeAll(async () => {
  site = await startTestServer();
});
afterEach(() => site.reset());
afterAll(() => site.close());

test.each([
  ['is gone counts as done', {values: []}, 'done'],
  ['can no longer be found counts as done', {is_error: 1, error_message: 'getFieldValue failed'}, 'done'],
  ['still exists has failed', {values: [{id: 5}]}, 'failed'],
  ["the broken site can't look up has failed", {is_error: 1, error_message: 'A fatal error was triggered'}, 'failed'],
])('a refused deletion of a record that %s', async (_, found, outcome) => {
  site.answer('Note.delete', {is_error: 1, error_message: 'Unable to delete'});
  site.answer('Note.get', found);
  const api = new RestApi({server: site.url, path: '/rest'}, jest.fn());
  const deletion = deleteOnce(api, 'Note', 5).then(
    () => 'done',
    () => 'failed',
  );
  await expect(deletion).resolves.toBe(outcome);
});
