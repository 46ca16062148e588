import {HttpEndpoint} from './http';

/** A site that sends visitors of one address on to another. */
const visitSite = (firstUrl: string, moveTo: string) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const url = String(address);
    const isMoved = url.startsWith(firstUrl);
    const response = new Response('{}');
    Object.defineProperties(response, {redirected: {value: isMoved}, url: {value: isMoved ? moveTo : url}});
    return response;
  });

afterEach(() => jest.restoreAllMocks());

test.each([
  ['http://oak.example', 'https://www.oak.example/en/', 'https://www.oak.example'],
  ['https://Elm.example', 'https://www.elm.example/', 'https://www.elm.example'],
  // Neither to another host nor away from https.
  ['https://ash.example', 'https://login.example/', 'https://ash.example'],
  ['https://fir.example', 'http://fir.example/', 'https://fir.example'],
])('a site at %s that sends us to %s gets the next form at %s', async (typed, moveTo, next) => {
  const fetch = visitSite(typed, moveTo);
  const http = new HttpEndpoint({baseURL: typed, timeout: 1000});
  await http.get();
  await http.post('/login?a=1', {body: {email: 'ann'}});
  expect(fetch.mock.lastCall?.[0]).toBe(`${next}/login?a=1`);
});
