import {Platform} from 'react-native';

import {startTestServer, type TestServer} from '#/testing/startTestServer';

import {downloadPicture} from '../src/core/api/downloadPicture';
import {HttpEndpoint} from '../src/core/api/http';

const CODE = 'the squares of a code';
const headers = {'Content-Type': 'image/png'};

let site: TestServer;
beforeAll(async () => (site = await startTestServer()));
afterEach(() => site.reset());
afterAll(() => site.close());

describe(`on ${Platform.OS}`, () => {
  test("a picture is requested from the site itself, not from the phone's cache", async () => {
    site.answer('/code.png', CODE, {headers});
    expect(await downloadPicture(`${site.url}/code.png`)).toBe(`data:image/png;base64,${btoa(CODE)}`);
    expect(site.requests[0].headers['cache-control']).toBe('no-cache');
  });

  test('an incomplete picture is rejected even if the site sends no length', async () => {
    const picture = '.PNG the squares of a code IEND.';
    // A picture that arrives incomplete is requested a second time.
    for (const length of [20, 20, picture.length]) site.answer('/code.png', picture.slice(0, length), {headers});
    await expect(downloadPicture(`${site.url}/code.png`)).rejects.toThrow();
    expect(await downloadPicture(`${site.url}/code.png`)).toBe(`data:image/png;base64,${btoa(picture)}`);
  });

  test.each(['half', 'stalls'] as const)('an incomplete picture is rejected: %s', async (breaks) => {
    const timeIsUp = new AbortController();
    jest.spyOn(AbortSignal, 'timeout').mockReturnValue(timeIsUp.signal);
    if (breaks === 'stalls') setTimeout(() => timeIsUp.abort(), 200);
    site.answer('/code.png', CODE, {headers, breaks});
    await expect(downloadPicture(`${site.url}/code.png`)).rejects.toThrow();
  });

  const ask = () => new HttpEndpoint({baseURL: site.url, timeout: 2000}).get('/rest');
  const record = {values: [{name: 'Ann "[{" O\\Hara'}, {name: 'Bob'}]};

  test('a response may begin with a byte order mark', async () => {
    site.answer('/rest', `\uFEFF${JSON.stringify(record)}`);
    expect(await ask()).toMatchObject({ok: true, data: record});
  });

  test('incomplete JSON is a connection error, but invalid JSON that has arrived in full is not', async () => {
    site.answer('/rest', record, {breaks: 'half'});
    expect(await ask()).toMatchObject({ok: false, failure: 'CONNECTION_ERROR', data: undefined});
    site.reset();
    const text = `${JSON.stringify(record)}<b>Warning</b>`;
    site.answer('/rest', text);
    expect(await ask()).toMatchObject({ok: true, data: text});
  });
});
