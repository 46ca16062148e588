import {http} from '#/platform/http';

import {HttpEndpoint} from './http';

jest.useFakeTimers();

test.each([
  ['is received even if it takes longer than the site may take to respond', 50_000, {ok: true, data: []}],
  ['is given up after a minute', 70_000, {ok: false, failure: 'TIMEOUT_ERROR'}],
])('a response that has begun %s', async (_, duration, expected) => {
  const response = new Response();
  response.text = () => new Promise((resolve) => setTimeout(resolve, duration, '[]'));
  jest.spyOn(http, 'request').mockResolvedValue(response);
  const reply = new HttpEndpoint({baseURL: 'https://oak.example', timeout: 20_000}).get();
  await jest.advanceTimersByTimeAsync(duration);
  expect(await reply).toMatchObject(expected);
});
