import {startTestServer, type TestServer} from '#/testing/startTestServer';

import type {ListOptions} from './requests';
import {QuilApiError, RestApi, type ErrorReporter, type RestApiOptions} from './RestApi';

let site: TestServer;
let reporter: jest.Mock<void, Parameters<ErrorReporter>>;
let api: RestApi;

const createApi = (options: Partial<RestApiOptions> = {}) =>
  new RestApi({server: site.url, path: '/rest.php', publicPath: '/index.php/quillery', ...options}, reporter);

beforeAll(async () => {
  site = await startTestServer();
});
afterAll(() => site.close());
beforeEach(() => {
  site.reset();
  reporter = jest.fn();
  api = createApi();
  api.setApiKey('user-secret');
  api.setSiteKey('site-secret');
});

describe('requests', () => {
  test.each<[string, ListOptions, object]>([
    ['sends only the options that were given', {filters: {is_deleted: 0}}, {sequential: 1, is_deleted: 0}],
    [
      'sends its parameters in the order that the server expects',
      {
        filters: {display_name: 'Ann'},
        fields: ['id', 'display_name'],
        limit: 20,
        offset: 40,
        sortBy: 'sort_name',
        sortAsc: false,
        extraRequests: {'api.Email.get': {return: 'email'}},
      },
      {
        sequential: 1,
        display_name: 'Ann',
        return: 'id,display_name',
        options: {limit: 20, offset: 40, sort: 'sort_name DESC'},
        'api.Email.get': {return: 'email'},
      },
    ],
    [
      'has no sort order as its first option, which firewalls refuse',
      {sortBy: 'label'},
      {sequential: 1, options: {offset: 0, sort: 'label ASC'}},
    ],
    ['requests all rows with a limit of 0', {limit: 0, offset: 0, sequential: false}, {options: {limit: 0}}],
    ['sends a combination of filters as an option', {filtersCombination: {or: []}}, {sequential: 1, options: {or: []}}],
  ])('a list %s', async (_, options, json) => {
    site.answer('Contact.get', {values: [{id: 1, 'api.Email.get': {values: []}}]});
    await api.getList('Contact', options);
    await api.getPublic('Contact', options);
    const [own, open] = site.requests;
    expect(JSON.stringify(own.json)).toBe(JSON.stringify(json));
    expect(open.json).toEqual(json);
  });

  test.each<[string, () => Promise<unknown>, () => Promise<unknown>]>([
    ['a user', () => api.getList('Note'), () => api.delete('Note', {fields: {id: 5}})],
    ['a visitor', () => api.getPublic('Note'), () => api.postPublic('Note', {}, 'delete')],
  ])('of %s are sent again if a write has ended meanwhile, since the response may be older', async (_, read, write) => {
    const sendOlder = site.answerLate('Note.get', {values: [{id: 5}]});
    site.answer('Note.get', {values: []});
    site.answer('Note.delete', {values: 1});
    const notes = read();
    await write();
    sendOlder();
    await expect(notes).resolves.toEqual([]);
  });

  test('carry the keys in the query and identify the app in headers', async () => {
    site.answer('Note.create', {values: {5: {id: '5'}}});
    const note = {note: 'Ann & Bob = 100 % äöü'};
    await expect(api.post('Note', {fields: note})).resolves.toEqual({5: {id: '5'}});
    expect(site.requests[0]).toMatchObject({
      method: 'POST',
      query: {entity: 'Note', action: 'create', api_key: 'user-secret', key: 'site-secret', fernhop: '1'},
      json: note,
      form: {},
      headers: {'cache-control': 'no-cache', 'quil-app-name': 'fernhop', 'content-length': '0'},
    });
  });

  test('that only read have an address of their own each, so that no cache can answer them', async () => {
    site.answer('Note.get', {values: []});
    let time = 0;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => ++time);
    await api.getList('Note');
    await api.getList('Note');
    clock.mockRestore();
    expect(new Set(site.requests.map(({address}) => address)).size).toBe(2);
  });

  test('with much data have it in the body, since web servers refuse long addresses', async () => {
    site.answer('*', {values: {}});
    const note = {note: 'Привіт усім! '.repeat(70)};
    const id = {IN: Array.from({length: 1000}, (_, i) => 10_000 + i)};
    await api.post('Note', {fields: note});
    await api.getList('Activity', {filters: {id}});
    const [write, read] = site.requests;
    expect(write.query).toMatchObject({entity: 'Note', action: 'create', api_key: 'user-secret'});
    expect(read.query).toMatchObject({entity: 'Activity', action: 'get'});
    expect(site.requests.map(({form}) => JSON.parse(form.json))).toEqual([note, {sequential: 1, id}]);
    for (const {address} of site.requests) expect(address.length).toBeLessThan(4096);
  });

  test('of visitors are sent as a form, without keys', async () => {
    site.answer('*', {values: [{id: 7}]});
    await expect(api.getSinglePublic('Event', 7, {fields: ['title', 'id']})).resolves.toEqual({id: 7});
    await api.getPublic('Event');
    await api.postPublic('Petition', {fields: {name: 'Ann'}}, 'sign');
    const [single, list, write] = site.requests;
    expect(single).toMatchObject({
      method: 'POST',
      query: {page: 'Quillery', q: 'quillery/fernhop/public/api'},
      form: {entityName: 'Event', actionName: 'get'},
      json: {sequential: 1, id: 7, return: 'title,id'},
      headers: {'content-type': 'application/x-www-form-urlencoded'},
    });
    expect(single.address).not.toMatch(/secret|fernhop=1/);
    expect(list.query.fernhop).toBe('1');
    expect(write).toMatchObject({form: {actionName: 'sign'}, json: {name: 'Ann'}});
  });

  test('upload files', async () => {
    site.answer('Contact.create', {values: {}});
    const form = new FormData();
    form.append('photo', new Blob(['pixels'], {type: 'image/png'}), 'ann.png');
    await expect(api.postFormData('Contact', form, {fields: {id: 7}})).resolves.toEqual({});
    expect(site.requests[0]).toMatchObject({form: {photo: 'ann.png'}, json: {id: 7}});
  });

  test('for one record need its id', async () => {
    await expect(api.get('Contact', undefined as never)).rejects.toThrow(
      'get: Expected id as number or string but found: undefined',
    );
    await expect(api.getSinglePublic('Event', {id: 1} as never)).rejects.not.toBeInstanceOf(QuilApiError);
    expect(site.requests).toEqual([]);
  });
});

describe('the site', () => {
  test('may have a full URL as its REST address', async () => {
    site.answer('*', {values: []});
    api.setServer('http://typed.example', `${site.url}/own/rest`, '/public');
    await api.getList('Note');
    api.cancelAll();
    await api.getList('Note');
    expect(site.requests.map(({address}) => address.split('?')[0])).toEqual(['/own/rest', '/own/rest']);
  });

  test('may have a query in its public path', async () => {
    site.answer('*', {values: []});
    api.setServer(site.url, '/rest.php', '/index.php?option=com_quillery');
    await api.getPublic('Event');
    expect(site.requests[0].query).toMatchObject({option: 'com_quillery', page: 'Quillery'});
  });

  test('gets no requests, and so no keys, while it is unknown', async () => {
    api.setServer('', '/rest.php');
    await expect(api.getList('Note')).rejects.toMatchObject({kind: 'NETWORK_ERROR', message: 'CONNECTION_ERROR'});
  });
});

describe('cancelAll', () => {
  test('cancels open requests and forgets the user', async () => {
    site.answer('Note.get', '', {breaks: 'before'});
    site.answer('Event.get', '', {breaks: 'before'});
    const open = [api.getList('Note'), api.getPublic('Event')];
    const ended = Promise.allSettled(open);
    while (site.requests.length < 2) await new Promise((resolve) => setTimeout(resolve, 5));
    api.cancelAll();
    for (const result of await ended) {
      expect(result).toMatchObject({reason: {kind: 'NETWORK_ERROR', message: 'CANCEL_ERROR', code: ''}});
    }
    expect(reporter).not.toHaveBeenCalled();

    site.answer('Tag.get', {values: []});
    await api.getList('Tag');
    expect(site.requests[2].query).toMatchObject({key: 'site-secret', fernhop: '1'});
    expect(site.requests[2].query).not.toHaveProperty('api_key');
    api.setApiKey('next-user');
    await api.getList('Tag');
    expect(site.requests[3].query.api_key).toBe('next-user');
    api.setApiKey('');
    await api.getList('Tag');
    expect(site.requests[4].query).not.toHaveProperty('api_key');
  });
});

describe('failures', () => {
  const PAGE = '<html>';
  type Result = [body: unknown, options?: Parameters<TestServer['answer']>[2]];

  // The server's response, the resulting error, and the code and message that are reported.
  test.each<[string, Result, object, [string | number, string] | null]>([
    [
      'a web page with status 404',
      [PAGE, {status: 404}],
      {kind: 'CLIENT_ERROR', message: 'Client error: 404', code: '404'},
      [-1, 'Client error: 404'],
    ],
    [
      'an empty response with status 503',
      ['', {status: 503}],
      {kind: 'SERVER_ERROR', message: 'Server error: 503', code: '503'},
      [-1, 'Server error: 503'],
    ],
    [
      'a status that means neither success nor an error',
      [PAGE, {status: 304}],
      {kind: 'UNKNOWN_ERROR', message: 'UNKNOWN_ERROR', code: ''},
      [-1, 'UNKNOWN_ERROR'],
    ],
    [
      'a web page instead of JSON',
      [PAGE],
      {kind: 'WRONG_REPONSE_FORMAT', message: '"<html>"'},
      [-1, 'WRONG_REPONSE_FORMAT'],
    ],
    ['incomplete JSON', ['{"values": [{'], {kind: 'NETWORK_ERROR', message: 'CONNECTION_ERROR'}, null],
    ['JSON followed by a warning in HTML', ['{}<b>'], {kind: 'WRONG_REPONSE_FORMAT'}, [-1, 'WRONG_REPONSE_FORMAT']],
    ['JSON that is not an object', ['null'], {kind: 'WRONG_REPONSE_FORMAT'}, [-1, 'WRONG_REPONSE_FORMAT']],
    ['an empty response', [''], {kind: 'WRONG_REPONSE_FORMAT'}, [-1, 'WRONG_REPONSE_FORMAT']],
    [
      'a response that breaks off',
      [{values: []}, {breaks: 'half'}],
      {kind: 'NETWORK_ERROR', message: 'CONNECTION_ERROR'},
      null,
    ],
    ['no response in time', ['', {breaks: 'before'}], {kind: 'NETWORK_ERROR', message: 'TIMEOUT_ERROR'}, null],
    [
      'an error reported by the CRM, whatever the status',
      [{is_error: 1, error_message: 'No such entity', error_code: 'not-found'}, {status: 404}],
      {kind: 'API_ERROR', message: 'No such entity', code: 'not-found', name: 'QuilApiError'},
      ['not-found', 'No such entity'],
    ],
    [
      'an error that the caller handles',
      [{is_error: '1', error_message: 'Twice', error_code: 42}],
      {kind: 'API_ERROR', code: '42'},
      null,
    ],
    [
      'a response with a text instead of values',
      [{is_error: 0, values: 'none'}],
      {kind: 'WRONG_REPONSE_FORMAT', message: '{"is_error":0,"values":"none"}'},
      [-1, 'WRONG_REPONSE_FORMAT'],
    ],
  ])('%s', async (_, [body, options], error, report) => {
    site.answer('Note.get', body, options);
    api = createApi({timeout: options?.breaks === 'before' ? 50 : 5000});
    await expect(api.getList('Note', {handledErrorCodes: ['42']})).rejects.toMatchObject(error);
    if (!report) return expect(reporter).not.toHaveBeenCalled();
    const [code, message] = report;
    expect(reporter.mock.calls).toEqual([['server-api-error', expect.objectContaining({code, message})]]);
  });

  test.each<[string, () => Promise<unknown>]>([
    ['a write', () => api.post('Note', {fields: {note: 'Call back'}})],
    ['a deletion', () => api.delete('Note', {fields: {id: 5}})],
    ['a visitor’s write', () => api.postPublic('Petition', {}, 'sign')],
    ['a request for a single record', () => api.get('Note', 5)],
  ])('%s with an error status, unless the CRM itself reports success', async (_, send) => {
    const refusal = {code: 'maintenance', message: 'Back soon', values: {5: {id: 5}}, id: 5};
    site.answer('*', refusal, {status: 503});
    site.answer('*', refusal, {status: 403});
    site.answer('*', {...refusal, is_error: 0}, {status: 500});
    await expect(send()).rejects.toMatchObject({kind: 'SERVER_ERROR', code: '503'});
    await expect(send()).rejects.toMatchObject({kind: 'CLIENT_ERROR', code: '403'});
    await expect(send()).resolves.toBeTruthy();
  });

  test('an unreachable site', async () => {
    const gone = await startTestServer();
    await gone.close();
    api.setServer(gone.url, '/rest.php');
    await expect(api.getList('Note')).rejects.toMatchObject({kind: 'NETWORK_ERROR', message: 'CONNECTION_ERROR'});
    expect(reporter).not.toHaveBeenCalled();
  });

  test('an invalid key is reported as such', async () => {
    site.answer('Note.get', {is_error: 1, error_message: 'ERROR: No CMS user associated with given api-key'});
    await expect(api.getList('Note')).rejects.toMatchObject({kind: 'API_ERROR'});
    expect(reporter.mock.calls).toEqual([['wrong-api-key']]);
  });

  test.each(['getFieldValue failed', 'A fatal error was triggered'])(
    '"%s" means an empty list, but is an error for writes and single records',
    async (message) => {
      site.answer('*', {is_error: 1, error_message: message});
      await expect(api.getList('Note')).resolves.toEqual([]);
      expect(reporter).not.toHaveBeenCalled();
      await expect(api.post('Note', {fields: {note: 'Call back'}})).rejects.toMatchObject({kind: 'API_ERROR', message});
      await expect(api.get('Note', 5)).rejects.toMatchObject({kind: 'API_ERROR', message});
    },
  );

  test('reports and errors contain no keys', async () => {
    api.setApiKey('user secret');
    site.answer('Note.get', '<a href="?api_key=user%20secret&key=site-secret">user secret</a>');
    const error = await api.getList('Note').catch((raised) => raised);
    expect(error.message).toContain('?api_key=***&key=***');
    const report = reporter.mock.calls[0][1];
    expect(report?.request?.baseURL).toBe(`${site.url}/rest.php`);
    expect(report?.request?.params).toMatchObject({entity: 'Note', fernhop: 1});
    expect(JSON.stringify([error.message, report])).not.toMatch(/user( |%20)secret|site-secret/);
  });
});

describe('chained requests', () => {
  const extraRequests = {'api.Email.get': {}};
  const good = {id: 1, 'api.Email.get': {is_error: 0, values: []}};

  test.each([
    [{id: 2, display_name: 'Ann'}, 'NO_RESPONSE_FOR_EXTRA_REQUEST', 'key: api.Email.get, id: 2'],
    [
      {id: 2, 'api.Email.get': {is_error: 1, error_message: 'Denied'}},
      'API_ERROR_IN_EXTRA_REQUEST',
      'message: Denied, key: api.Email.get, id: 2',
    ],
  ])('in lists, an error names the record whose response is missing or wrong', async (bad, kind, message) => {
    site.answer('Contact.get', {values: [good, bad, good]});
    await expect(api.getList('Contact', {extraRequests})).rejects.toMatchObject({kind, message});
    expect(reporter).toHaveBeenCalledWith('server-api-error', expect.objectContaining({code: -2, message: kind}));
  });

  test('are checked in single records too', async () => {
    site.answer('Contact.getsingle', good);
    await expect(api.get('Contact', 1, {extraRequests})).resolves.toEqual(good);
    site.answer('Event.get', {values: [{id: 2}]});
    await expect(api.getSinglePublic('Event', 2, {extraRequests})).rejects.toMatchObject({
      kind: 'NO_RESPONSE_FOR_EXTRA_REQUEST',
    });
  });
});

test.each<[string, unknown, unknown]>([
  ['an object with the records by id', {7: {id: 7}, 9: {id: 9}}, [{id: 7}, {id: 9}]],
  ['a single record instead of a list', {html: '<p>', contact_id: {1: '5'}}, [{html: '<p>', contact_id: {1: '5'}}]],
  ['other values among the records', [null, {id: 7}, 'x', []], [{id: 7}]],
  [
    'null, false, lists, numbers or objects for texts',
    [{first_name: null, birth_date: false, image_URL: [], postal_code: 1010, 'contact_id.city': {}, is_primary: 1}],
    [{first_name: '', birth_date: '', image_URL: '', postal_code: '1010', 'contact_id.city': '', is_primary: 1}],
  ],
  [
    'chained responses in another form',
    [{'api.Phone.get': {values: {4: {id: 4, phone_ext: 12}}}, 'api.Email.get': [{id: 5}]}],
    [{'api.Phone.get': {values: [{id: 4, phone_ext: '12'}]}, 'api.Email.get': {values: [{id: 5}]}}],
  ],
  [
    'nested lists as objects or null',
    [{id: 1, child_tags: {3: {id: 3, child_tags: {}}}, participants: null, items: {id: 5, title: 'Lunch'}}],
    [{id: 1, child_tags: [{id: 3, child_tags: []}], participants: [], items: [{id: 5, title: 'Lunch'}]}],
  ],
  [
    'a list for a text, or a single value for a list of records',
    [{participant_role: ['Speaker', 'Host'], participants: 12, items: 'none'}],
    [{participant_role: 'Speaker, Host', participants: [], items: []}],
  ],
  [
    'objects or true for texts',
    [{title: {value: 'Lunch'}, subject: [{value: 'Lunch'}], note: true, status: {value: 1}}],
    [{title: '', subject: '', note: '', status: ''}],
  ],
  [
    'flags of any type, including one named like a text field',
    [{is_right_folder_name: true, is_active: '1', is_public: 1, is_template: '', is_online: []}],
    [{is_right_folder_name: true, is_active: '1', is_public: 1, is_template: false, is_online: false}],
  ],
  [
    '0000-00-00 for an empty date',
    [{birth_date: '0000-00-00', custom_fields: [{current_value: '0000-00-00 00:00:00'}], start_date: '2027-01-05'}],
    [{birth_date: '', custom_fields: [{current_value: ''}], start_date: '2027-01-05'}],
  ],
  [
    'an empty list or false for a missing value',
    [{end_date: [], end_time: false, status: [], contact_sub_type: [], current_value: false}],
    [{end_date: undefined, end_time: undefined, status: undefined, contact_sub_type: [], current_value: false}],
  ],
])('a list has records with text fields, even if the site sends %s', async (_, values, expected) => {
  site.answer('*', {values});
  await expect(api.getList('Contact')).resolves.toStrictEqual(expected);
  await expect(api.getPublic('Contact')).resolves.toStrictEqual(expected);
});

test('permissions are left unchanged, although some have the names of lists and texts', async () => {
  const permission = {custom_fields: {edit: {my: '1'}}, note: {view: {my: 1}}, email: []};
  site.answer('*', {values: {0: permission}});
  await expect(api.getList('FernhopPermission', {unnormalized: true})).resolves.toStrictEqual([permission]);
});

test('each operation returns its results in the promised form', async () => {
  const body = {is_error: 0, count: 1, values: {3: {id: 3}}};
  site.answer('*', body);
  await expect(api.getList('Note', {}, true)).resolves.toEqual({...body, values: [{id: 3}]});
  await expect(api.getList('Note', {sequential: false})).resolves.toEqual(body.values);
  await expect(api.delete('Note', {fields: {id: 3}})).resolves.toEqual(body.values);
  expect(site.requests[2]).toMatchObject({method: 'POST', call: 'Note.delete', json: {id: 3}});
  site.reset();
  site.answer('*', {is_error: 0, count: 1});
  await expect(api.post('Note')).resolves.toEqual({is_error: 0, count: 1});
  await expect(api.delete('Note')).resolves.toEqual({});
  await expect(api.getSinglePublic('Event', 1)).resolves.toEqual({});
});
