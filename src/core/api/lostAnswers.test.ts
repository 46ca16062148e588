import {startTestServer, type TestServer} from '#/testing/startTestServer';

import {deleteOnce} from './lostAnswers';
import {RestApi} from './RestApi';

let site: TestServer;
beforeAll(async () => {
  site = await startTestServer();
});
afterEach(() => site.reset());
afterAll(() => site.close());

test.each([
  ['is gone', {values: []}, 'done'],
  ['can no longer be found', {is_error: 1, error_message: 'getFieldValue failed'}, 'done'],
  ['still exists', {values: [{id: 5}]}, 'failed'],
  ['a broken site says nothing about', {is_error: 1, error_message: 'A fatal error was triggered'}, 'failed'],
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
