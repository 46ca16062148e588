import {startTestServer, type TestServer} from '#/testing/startTestServer';

import {deleteOnce, findNewRecords} from './lostResponses';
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

const HOUR = 3_600_000;

test.each([
  ['fast', 'finds a record that was just created', 24 * HOUR, 0, ['5']],
  ['slow', 'ignores a record from an hour ago', -24 * HOUR, HOUR, []],
])("with the phone's clock a day %s, a lookup %s", async (_clock, _result, error, age, ids) => {
  const now = Date.now();
  const created_date = new Date(now - age).toISOString().slice(0, 19).replace('T', ' ');
  site.answer('Note.get', {values: [{id: '5', created_date}]});
  jest.spyOn(Date, 'now').mockReturnValue(now + error);
  const api = new RestApi({server: site.url, path: '/rest'}, jest.fn());
  await expect(findNewRecords(api, 'Note', {subject: 'Key'}, now + error)).resolves.toEqual(ids);
  jest.restoreAllMocks();
});
