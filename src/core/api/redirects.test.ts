import {baseConfig} from '#/core/config/baseConfig';

import {AuthApi} from './AuthApi';
import {HttpEndpoint} from './http';
import {RestApi} from './RestApi';
import {withKeys} from './withKeys';

// The phones' module: a browser follows redirects itself.
jest.mock('#/platform/http', () => jest.requireActual('#/platform/http/index.ts'));

/** Mocks sites that redirect. The keys are the beginnings of their addresses. Returns the list of requests. */
const visit = (leads: Record<string, [to: string, status?: number]>, answer = {}) => {
  const sent: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, {method, body} = {}) => {
    const url = String(address);
    sent.push([method, url, body].filter(Boolean).join(' '));
    const lead = Object.keys(leads).find((from) => url.startsWith(from));
    if (!lead) return Object.defineProperty(Response.json(answer), 'url', {value: url});
    const [to, status = 301] = leads[lead];
    return new Response('moved', {status, headers: {location: to}});
  });
  return sent;
};

const endpoint = (baseURL: string, params = {}) => new HttpEndpoint({baseURL, params, timeout: 1000});
const login = {body: {email: 'ann'}};

afterEach(() => jest.restoreAllMocks());

test('a login follows a site that has moved to https and www, and is never sent unencrypted', async () => {
  const sent = visit({'http://oak.example': ['https://www.oak.example/en/']});
  const oak = endpoint('http://oak.example');
  expect(await oak.post('/login?a=1', login)).toMatchObject({ok: true});
  await oak.post('/login?a=2', login);
  expect(sent).toEqual([
    'HEAD http://oak.example/login?a=1',
    'HEAD https://www.oak.example/login?a=1',
    'POST https://www.oak.example/login?a=1 email=ann',
    'POST https://www.oak.example/login?a=2 email=ann',
  ]);
  const user = {domain: 'http://oak.example', restAddress: '', apiKey: 'k', siteKey: ''};
  expect(withKeys('http://oak.example/pay', user)).toBe('https://oak.example/pay?api_key=k');
});

test('a site that redirects to www first and to https then gets keys only by https', async () => {
  const asked = visit({
    'http://sea.example': ['http://www.sea.example/'],
    'http://www.sea': ['https://www.sea.example/'],
  });
  const sea = endpoint('http://sea.example', {api_key: 'k'});
  expect(await sea.get('/rest')).toMatchObject({ok: true});
  expect(asked.filter((request) => request.includes('api_key'))).toEqual([
    'GET https://www.sea.example/rest?api_key=k',
  ]);
});

test('a site without https is checked for redirects once, before the first real request', async () => {
  const sent = visit({});
  const gum = endpoint('http://gum.example', {api_key: 'k'});
  for (const path of ['/a', '/b']) expect(await gum.get(path)).toMatchObject({ok: true});
  expect(sent).toEqual([
    'HEAD http://gum.example/a',
    'GET http://gum.example/a?api_key=k',
    'GET http://gum.example/b?api_key=k',
  ]);
});

test('a redirect check without a response delays only the first request', async () => {
  jest.spyOn(AbortSignal, 'timeout').mockReturnValue(AbortSignal.abort());
  const sent = jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, {method, signal} = {}) => {
    if (method === 'HEAD') signal!.throwIfAborted();
    return new Response('{}');
  });
  const ivy = endpoint('http://ivy.example', {api_key: 'k'});
  for (const path of ['/a', '/b']) expect(await ivy.get(path)).toMatchObject({ok: true});
  expect(sent.mock.calls.map(([, {method} = {}]) => method)).toEqual(['HEAD', 'GET', 'GET']);
});

test.each(['http:', 'https:'])('a login by %s keeps its data on a redirect to the www address', async (scheme) => {
  const sent = visit({[`${scheme}//fig.example`]: [`${scheme}//www.fig.example/`]});
  await endpoint(`${scheme}//fig.example`).post('/login', login);
  expect(sent.at(-1)).toBe(`POST ${scheme}//www.fig.example/login email=ann`);
});

test('a login is never sent unencrypted to a site that has moved to https at another host', async () => {
  const sent = visit({'http://nut.example': ['https://new.example/']});
  const nut = endpoint('http://nut.example');
  expect(await nut.post('/login', login)).toMatchObject({ok: false, failure: 'CONNECTION_ERROR'});
  expect(sent.join()).not.toContain('ann');
  // It was only the login page of a public Wi-Fi.
  visit({});
  expect(await nut.post('/login', login)).toMatchObject({ok: true});
});

test('a login finds its path on a site without https whose unknown pages lead to another host', async () => {
  const sent = visit({'http://bog.example/index.php': ['https://home.example/', 302]});
  const api = new AuthApi(baseConfig.quilleryAuth);
  api.setServer('http://bog.example');
  await api.login('ann', 'secret');
  expect(sent.filter((request) => request.startsWith('POST'))).toEqual([
    expect.stringContaining('http://bog.example/?page=Quillery'),
  ]);
});

test('a login goes to another host only if the site itself answers there', async () => {
  const getLoginHost = async (answer: object) => {
    const sent = visit({'https://elk.example': ['https://new.example/']}, answer);
    const api = new AuthApi(baseConfig.quilleryAuth);
    api.setServer('https://elk.example');
    await api.checkQuilSetup();
    await api.login('ann', 'secret').catch(() => undefined);
    return sent.find((request) => request.startsWith('POST'))?.split('/')[2];
  };
  expect(await getLoginHost({message: 'Forbidden'})).toBe('elk.example');
  expect(await getLoginHost({is_error: 1})).toBe('new.example');
});

test('a redirect to another page of the site is followed by GET', async () => {
  const sent = visit({'https://elm.example/login': ['/start', 302]});
  await endpoint('https://elm.example').post('/login', login);
  expect(sent[1]).toBe('GET https://elm.example/start');
});

test.each([
  ['from https to http', 'https://fir.example', 'http://fir.example/', {}, undefined],
  ['with a login to another host', 'https://ash.example', 'https://login.example/', {}, login],
  ['with a key to another host', 'https://yew.example', 'https://login.example/', {api_key: 'k'}, undefined],
])('no redirect is followed %s', async (_, site, to, params, options) => {
  const sent = visit({[site]: [to]});
  expect(await endpoint(site, params).post('', options)).toMatchObject({ok: false, status: 301});
  expect(sent).toHaveLength(1);
});

test('endless redirects are given up', async () => {
  const sent = visit({'https://box.example': ['https://box.example/', 302]});
  expect(await endpoint('https://box.example').get()).toMatchObject({ok: false});
  expect(sent.length).toBeLessThan(20);
});

test("a login by https stays on https, even if the site's own address has http", async () => {
  const sent = visit({});
  const api = new RestApi({server: 'https://bay.example', path: 'http://bay.example:80/rest'}, () => {});
  await api.post('Note');
  expect(sent[0]).toMatch(/^POST https:\/\/bay\.example\/rest\?/);
});
