/*
 * Checks how the API client finds its way to a site's login, settings and registration addresses,
 * and how it turns the responses into results or typed errors. The client talks over HTTP to a
 * local test server, which replies as each test tells it with `answer` and records what it
 * receives in `requests`. `'*'` sets the reply for requests that have no reply of their own. All
 * tests share one server, so it is reset before each, and a new client forgets the paths found by
 * the last one. Tests about changing sites start a second server and close it themselves.
 */
import {baseConfig} from '#/core/config/baseConfig';
import {startTestServer, type TestServer} from '#/testing/startTestServer';

import {AuthApi} from './AuthApi';

/**
 * Stands for what a CMS shows at an address it doesn't know. The client takes such a page as a
 * sign to try the next path.
 */
const PAGE = '<html><body>No such page</body></html>';
/**
 * The first two addresses tried for the public settings, in this order. The third is
 * `/quillery/fernhop/public/settings`.
 */
const SETTINGS = '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/settings';
const SETTINGS_JOOMLA = '/index.php?option=com_quillery&task=quillery/fernhop/public/settings';
/**
 * In the order in which the client tries them. Tests compare whole lists of requests with this one
 * and pick entries by index, so a new or moved path changes their expectations.
 */
const LOGINS = [
  '/index.php?q=quillery/fernhop/auth&page=Quillery',
  '/?page=Quillery&q=quillery/fernhop/auth',
  '/index.php/quillery/?page=Quillery&q=quillery/fernhop/auth',
  '/index.php?option=com_quillery&task=quillery/fernhop/auth',
  '/quillery/fernhop/auth',
];

let site: TestServer;
let api: AuthApi;

beforeAll(async () => {
  site = await startTestServer();
});
afterAll(() => site.close());
beforeEach(() => {
  site.reset();
  api = new AuthApi(baseConfig.quilleryAuth, 2000);
  api.setServer(site.url);
});

const addresses = () => site.requests.map(({address}) => address);

describe('login', () => {
  // Only the fifth path gives an answer that isn't a web page, so the client has to go through all
  // five.
  test('finds the path that the CMS uses', async () => {
    site.answer('*', PAGE, {status: 404});
    site.answer(LOGINS[4], {
      is_error: 0,
      values: {
        api_key: 'u1',
        key: 's1',
        id: '7',
        display_name: 'Ann',
        cookies: [],
        cms: 'Drupal8',
        rest_path: '/rest',
        site_name: 'Oak',
      },
    });
    // Most fields get new names, such as `key`, which becomes `siteKey`, but `rest_path` keeps its
    // own. `toEqual` treats an undefined property like a missing one, so `absolute_rest_url` may
    // be either.
    await expect(api.login('ann@oak.example', ' pass word ')).resolves.toEqual({
      apiKey: 'u1',
      siteKey: 's1',
      userId: '7',
      displayName: 'Ann',
      cookies: [],
      cms: 'Drupal8',
      rest_path: '/rest',
      absolute_rest_url: undefined,
      siteName: 'Oak',
    });
    expect(addresses()).toEqual(LOGINS);
    // The spaces around the password must arrive unchanged, as they may belong to it.
    expect(site.requests[4]).toMatchObject({
      form: {email: 'ann@oak.example', password: ' pass word '},
      headers: {'content-type': expect.stringContaining('multipart/form-data; boundary=')},
    });
    expect(site.requests[4].form).not.toHaveProperty('sms_code');
  });

  // The server's message picks the kind where it is known, even with status 403. An unknown
  // message is kept as the error's text. An empty body is a wrong format with status 200, but a
  // server error with 500.
  test.each<[string, unknown, object, number]>([
    ['Wrong email or password', {is_error: 1}, {kind: 'WRONG_EMAIL_OR_PASSWORD', name: 'AuthError'}, 200],
    ['User have to verify his phone', {is_error: 1}, {kind: 'SECOND_AUTH_NEEDED'}, 200],
    ['SMS код не вірний', {is_error: 1}, {kind: 'WRONG_CODE'}, 403],
    ['Passwort falsch', {is_error: 1}, {kind: 'UNKNOWN_ERROR', message: 'Passwort falsch'}, 200],
    ['', '', {kind: 'WRONG_REPONSE_FORMAT'}, 200],
    ['', '', {kind: 'SERVER_ERROR', message: 'Server error: 500', code: '500'}, 500],
    ['Too many requests', {}, {kind: 'CLIENT_ERROR'}, 429],
  ])("stops at the first response that isn't a web page: %s", async (error_message, body, error, status) => {
    // Objects get the row's message added; strings are sent as they are.
    site.answer('*', typeof body === 'object' ? {...body, error_message} : body, {status});
    await expect(api.login('ann', 'secret', '1234')).rejects.toMatchObject(error);
    expect(site.requests).toHaveLength(1);
    expect(site.requests[0].form.sms_code).toBe('1234');
  });

  test('reports the last error if all paths lead to web pages', async () => {
    site.answer('*', PAGE, {status: 404});
    await expect(api.login('ann', 'secret')).rejects.toMatchObject({
      kind: 'CLIENT_ERROR',
      message: 'Client error: 404',
    });
  });

  test('starts with the path that answered last time, and tries the others if it no longer does', async () => {
    // The check ends at the fifth login path, since even a refused login proves that the path
    // works. The settings request then starts with the address of the same form, without trying
    // the two before it.
    site.answer('*', PAGE, {status: 404});
    site.answer(LOGINS[4], {is_error: 1, error_message: 'Wrong email or password'});
    site.answer('/quillery/fernhop/public/settings', {is_fernhop_ext_has_right_folder_name: 1});
    await api.checkQuilSetup();
    // Empties only the record of requests; the server's replies stay, unlike after `reset`.
    site.requests.length = 0;
    await api.publicAccess();
    await expect(api.login('ann', 'guessed')).rejects.toMatchObject({kind: 'WRONG_EMAIL_OR_PASSWORD'});
    expect(addresses()).toEqual(['/quillery/fernhop/public/settings', LOGINS[4]]);

    // The client is still the same one and remembers the fifth path. That now leads to a web page,
    // so it starts again with the first.
    site.reset();
    site.answer('*', PAGE, {status: 404});
    site.answer(LOGINS[0], {is_error: 0, values: {id: '7'}});
    await expect(api.login('ann', 'secret')).resolves.toMatchObject({userId: '7'});
    expect(addresses()).toEqual([LOGINS[4], LOGINS[0]]);
  });

  test('sends no password to another site that is chosen meanwhile', async () => {
    const other = await startTestServer();
    site.answer('*', PAGE, {status: 404});
    // Not awaited, so that the site changes while the login is under way. The `catch` is needed
    // because all paths lead to web pages and the login fails.
    const attempt = api.login('ann', 'secret').catch(() => 'refused');
    api.setServer(other.url);
    await attempt;
    await other.close();
    // All five attempts go to the site where the login began, and none to the new one.
    expect([site.requests.length, other.requests.length]).toEqual([LOGINS.length, 0]);
  });

  test('keeps the password out of error messages', async () => {
    // The page repeats the password both as typed and as encoded in a link, `p%26q%201`, and the
    // code as well. The error quotes the page, so each of them must be replaced by `***`.
    site.answer('*', '<input name="pass" value="p&q 1"><a href="?pass=p%26q%201&code=9876">');
    const error = await api.login('ann', 'p&q 1', '9876').catch((raised) => raised);
    expect(error.message).toBe('"<input name=\\"pass\\" value=\\"***\\"><a href=\\"?pass=***&code=***\\">"');
  });

  test('fails at once without a connection', async () => {
    // A server that was just closed leaves an address where nothing listens, so connecting is
    // refused.
    const gone = await startTestServer();
    await gone.close();
    api.setServer(gone.url);
    await expect(api.login('ann', 'secret')).rejects.toMatchObject({kind: 'NETWORK_ERROR'});
  });
});

// `toEqual` also makes sure that the form has no further fields. The server's message in the
// second part, which says that the profile has another number, is what leads to `WRONG_NUMBER`.
test('the phone number is checked by the server', async () => {
  site.answer('/quillery/fernhop/double_authentications', {is_error: 0});
  await expect(api.phoneVerification('ann', '+380 50')).resolves.toBe(true);
  expect(site.requests[0].form).toEqual({email_or_username: 'ann', phone: '+380 50'});
  site.reset();
  site.answer('*', {is_error: 1, error_message: 'У профілі користувача вказано інший номер'});
  await expect(api.phoneVerification('ann', '1')).rejects.toMatchObject({kind: 'WRONG_NUMBER'});
});

// The third argument overrides the client's current site for this one request. Without it the
// request goes to the current site, whose refusal becomes the error.
test('a push token is removed from the site where it was registered', async () => {
  const formerSite = await startTestServer();
  formerSite.answer('*', {is_error: 0});
  site.answer('*', {is_error: 1, error_message: 'No such token'});
  await expect(api.disablePushToken('token', 7, formerSite.url)).resolves.toEqual({});
  expect(formerSite.requests[0]).toMatchObject({
    address: '/index.php/?page=Quillery&q=quillery/fernhop/delete_push_token',
    form: {contact_id: '7', token: 'token'},
  });
  await formerSite.close();
  await expect(api.disablePushToken('token', 7)).rejects.toMatchObject({
    kind: 'UNKNOWN_ERROR',
    message: 'No such token',
  });
});

describe('checking a site', () => {
  // Even an empty response with status 500 shows that a server is there. Only a failed connection
  // rejects, and the fuller check reports it with the same error.
  test('accepts any response as a sign of life', async () => {
    site.answer('/', '', {status: 500});
    await expect(api.pingServer()).resolves.toBe(true);
    const gone = await startTestServer();
    await gone.close();
    api.setServer(gone.url);
    const silence = {kind: 'WRONG_SITE_URL', name: 'InstallError', message: 'CONNECT error: Wrong site URL'};
    await expect(api.pingServer()).rejects.toMatchObject(silence);
    await expect(api.checkQuilSetup()).rejects.toMatchObject(silence);
  });

  // An error in the expected format is enough, since it shows that the login exists. The remaining
  // three paths aren't tried.
  test('succeeds when the login answers', async () => {
    site.answer(LOGINS[0], PAGE, {status: 404});
    site.answer(LOGINS[1], {is_error: 1});
    await expect(api.checkQuilSetup()).resolves.toBe(true);
    expect(addresses()).toEqual(LOGINS.slice(0, 2));
  });

  test('redirects no requests for another site that is chosen meanwhile', async () => {
    const other = await startTestServer();
    // Holds the response back until `answerCheck` is called, so that it arrives after the client
    // has moved to the other site.
    const answerCheck = site.answerLate(LOGINS[0], {is_error: 1});
    const check = api.checkQuilSetup();
    api.setServer(other.url);
    answerCheck();
    await check;
    await api.login('ann', 'secret').catch(() => undefined);
    await other.close();
    // The first site gets just the check's request. The late answer must not draw the login back
    // there: all its attempts reach the other site.
    expect([site.requests.length, other.requests.length]).toEqual([1, LOGINS.length]);
  });

  // What `answer` takes after the address: a body and, if needed, a status or headers.
  type Result = [unknown, Parameters<TestServer['answer']>[2]?];
  const found404: Result = [PAGE, {status: 404}];
  // A response header that names the CMS even when the page itself is of no use.
  const generator = {headers: {'X-Generator': 'Drupal'}};

  // Each row gives the replies to the logins, to the first settings address and to Joomla's. Web
  // pages with status 404 everywhere mean that the CRM is missing. A 403, a 500 or a header naming
  // the CMS points to the extension instead. The login's reply can outweigh the settings: `{cms:
  // 'Drupal'}` is fine after a 404, but not after a 403.
  test.each<[verdict: string, logins: Result, settings: Result, joomla: Result]>([
    ['NOT_INSTALLED_CRM', found404, found404, found404],
    ['NOT_INSTALLED_EXT', [PAGE, {status: 403}], [{cms: 'Drupal'}], found404],
    ['NOT_INSTALLED_EXT', found404, [PAGE, {status: 500}], found404],
    ['NOT_INSTALLED_EXT', [PAGE, generator], [PAGE], [PAGE]],
    ['NOT_INSTALLED_CRM_OR_EXT', [PAGE], [PAGE], [PAGE]],
    ['NOT_INSTALLED_WP_PLUGIN', found404, [{cms: 'WordPress', is_wp_rest_plugin_active: '0'}], found404],
    ['fine', found404, [{cms: 'WordPress', is_wp_rest_plugin_active: 1}], found404],
    ['fine', found404, [{cms: 'Drupal'}], found404],
    ['fine', found404, found404, [{cms: 'Joomla'}]],
    // Responses without any information end the check, too.
    ['NOT_INSTALLED_CRM_OR_EXT', found404, [''], ['']],
    ['NOT_INSTALLED_CRM_OR_EXT', found404, found404, [{}, {status: 401}]],
  ])('finds %s', async (verdict, logins, settings, joomla) => {
    // Covers the login paths and also the third settings address, which has no reply of its own
    // here.
    site.answer('*', ...logins);
    site.answer(SETTINGS, ...settings);
    site.answer(SETTINGS_JOOMLA, ...joomla);
    const result = await api.checkQuilSetup().catch((error) => error);
    if (verdict === 'fine') expect(result).toBe(true);
    else expect(result).toMatchObject({kind: verdict, name: 'InstallError'});
  });
});

describe('public settings', () => {
  // With these two flags set, the settings are accepted and public access is on.
  const settings = {is_fernhop_ext_has_right_folder_name: 1, is_allow_public_info_api: '1', cms: 'Drupal'};

  test('are read from the path that answers', async () => {
    // The pages have status 200 here, so it's the content and not the status that makes the client
    // go on to the third address.
    site.answer('*', PAGE);
    site.answer('/quillery/fernhop/public/settings', {
      ...settings,
      site_name: 'Oak',
      permissions: {view_public_event: '1'},
      is_showed_news_in_public_area: '0',
      time_zone_utc_offset: '5.5',
    });
    // Values sent as text are converted: `'0'` becomes false and `'5.5'` a number. A missing flag
    // stays undefined, while a missing feed address becomes an empty string.
    await expect(api.publicAccess()).resolves.toMatchObject({
      publicAccess: true,
      siteName: 'Oak',
      permissions: {view_public_event: '1'},
      is_showed_news_in_public_area: false,
      is_showed_events_in_public_area: undefined,
      news_rss_feed_url: '',
      time_zone_utc_offset: 5.5,
    });
    expect(addresses()).toEqual([SETTINGS, SETTINGS_JOOMLA, '/quillery/fernhop/public/settings']);
    expect(site.requests[0]).toMatchObject({method: 'POST', form: {}});
  });

  // Neither web pages nor a refusal with status 429 raise an error; the result is just undefined.
  test.each([
    [PAGE, 200],
    [{message: 'Too many requests'}, 429],
  ])('may be missing', async (body, status) => {
    site.answer('*', body, {status});
    await expect(api.publicAccess()).resolves.toBeUndefined();
  });

  // Without the folder flag the extension's name is reported as wrong. On WordPress, version
  // 5.24.3 needs the REST plugin and 5.25.0 doesn't; 5.3 passes because its plugin is active.
  test.each([
    [{cms: 'Drupal'}, 'WRONG_EXT_NAME'],
    [{...settings, cms: 'WordPress', crm_version: '5.24.3'}, 'NOT_INSTALLED_WP_PLUGIN'],
    [{...settings, cms: 'WordPress', crm_version: '5.25.0'}, undefined],
    [{...settings, cms: 'WordPress', crm_version: '5.3', is_wp_rest_plugin_active: 1}, undefined],
  ])('with %j report %s', async (body, kind) => {
    site.answer('*', body);
    const result = await api.publicAccess().catch((error) => error);
    // Settings that were read have no `kind`, so undefined in the table stands for success.
    expect(result?.kind).toBe(kind);
  });
});

describe('a new account', () => {
  const register = () => api.registration('ann@oak.example', 'Secret 1', 'ann', 'Ann', 'Oak');

  test('is requested through the public API', async () => {
    site.answer('*', PAGE, {status: 404});
    const success_code = 'registration_success_email_verification';
    // Two replies for the same call are given in turn: the first request gets a web page, which
    // sends the client to the next address, and the second gets the result. That's why
    // `requests[1]` is checked.
    site.answer('FernhopCmsRegistration.create', PAGE);
    site.answer('FernhopCmsRegistration.create', {values: [{success_code}]});
    await expect(register()).resolves.toBe(success_code);
    expect(site.requests[1]).toMatchObject({
      address: '/index.php/?option=com_quillery&task=quillery/fernhop/public/api',
      json: {email: 'ann@oak.example', password: 'Secret 1', username: 'ann', first_name: 'Ann', last_name: 'Oak'},
    });
  });

  // The server's code selects the kind. `toString` stands for a code that is unknown but that
  // every plain object inherits as a property, so a careless lookup would find a function instead
  // of nothing.
  test.each([
    ['email_already_exists', 'EMAIL_ALREADY_EXISTS'],
    ['no_permissions_to_create_user', 'NO_PERMISSION_TO_CREATE_USER'],
    ['password_has_not_enough_characters_in_upper_case', 'PASSWORD_HAS_NOT_ENOUGH_CHARACTERS_IN_UPPER_CASE'],
    ['toString', 'UNKNOWN_ERROR'],
  ])('is refused for %s', async (error_code, kind) => {
    site.answer('*', {is_error: 1, error_code, error_message: 'No'}, {status: 400});
    await expect(register()).rejects.toMatchObject({name: 'RegistrationError', kind, message: 'No'});
  });

  // A failed request without an error code raises the general `AuthError`, not a
  // `RegistrationError`. An empty response with status 200 counts as done, but without a success
  // code.
  test('fails when the request fails', async () => {
    site.answer('*', PAGE, {status: 502});
    await expect(register()).rejects.toMatchObject({name: 'AuthError', kind: 'SERVER_ERROR'});
    site.reset();
    site.answer('*', '');
    await expect(register()).resolves.toBeUndefined();
  });
});
