/*
 * Tests the demo site over HTTP: which addresses answer with data, how logins and SMS codes are
 * refused or accepted, how visitors register, and which events they see. Tests start real servers
 * through `start`, which remembers them so that all are closed at the end. Some tests also reach
 * into the running site, by its `/_demo/` addresses or through `connect`, to bring about a state
 * that a visitor can't.
 */
import {startDemoSite, type DemoSite, type DemoSiteOptions} from '../server';
import {connect, credentials, postForm} from '../testClient';

const started: DemoSite[] = [];
/**
 * Options given by a test replace the default of 40 contacts, since they are spread last.
 */
const start = async (options: DemoSiteOptions = {}): Promise<DemoSite> => {
  const demo = await startDemoSite({contacts: 40, ...options});
  started.push(demo);
  return demo;
};
afterAll(() => Promise.all(started.map((demo) => demo.close())));

/**
 * The order matters, because tests refer to these by index: 0 to 2 carry the page in `q`, 3
 * carries it in `task`, and 4 has it in the path.
 */
const LOGIN_PATHS = [
  '/index.php?q=quillery/fernhop/auth&page=Quillery',
  '/?page=Quillery&q=quillery/fernhop/auth',
  '/index.php/quillery/?page=Quillery&q=quillery/fernhop/auth',
  '/index.php?option=com_quillery&task=quillery/fernhop/auth',
  '/quillery/fernhop/auth',
];
const SETTINGS_PATH = '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/settings';
const PUBLIC_API = '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/api';

describe('responses by address', () => {
  test.each([
    ['main', 0],
    ['approval', 3],
    ['private', 4],
  ])('the extension of the site "%s" answers at one kind of address only', async (site, found) => {
    const {url} = await start({site});
    const replies = await Promise.all(LOGIN_PATHS.map((path) => fetch(url + path)));
    // The status wouldn't tell the kinds apart, since an index address that isn't recognised gets
    // the front page. The content type does, and the position of the first JSON reply is compared:
    // 0, 3 or 4.
    const isData = replies.map((reply) => reply.headers.get('content-type')!.includes('json'));
    expect(isData.indexOf(true)).toBe(found);
  });

  test.each([
    ['no-extension', 500],
    ['no-crm', 404],
    ['other-site', 200],
  ])('"%s" answers with web pages where the app expects data', async (site, status) => {
    const {url} = await start({site});
    const reply = await fetch(url + SETTINGS_PATH);
    expect([reply.status, reply.headers.get('content-type')]).toEqual([status, 'text/html; charset=utf-8']);
    expect((await fetch(url + LOGIN_PATHS[0])).status).toBe(status);
    // The bare address has no `page` in its query, so even a site without the CRM or the extension
    // shows its front page there.
    expect((await fetch(url)).status).toBe(200);
  });

  test('pages from other origins may read the responses', async () => {
    const {url} = await start();
    // This is the preflight request that a browser sends by itself before a call with a header of
    // the app's own. The reply has to name that header, or the browser would not make the call.
    const asked = await fetch(url, {method: 'OPTIONS', headers: {'Access-Control-Request-Headers': 'Quil-App-Name'}});
    expect(asked.status).toBe(204);
    expect(asked.headers.get('access-control-allow-headers')).toMatch(/Quil-App-Name/);
    expect((await fetch(url)).headers.get('access-control-allow-origin')).toBe('*');
  });
});

describe('login', () => {
  // One site serves all tests of this block, so SMS codes sent in one test are still there in the
  // next.
  let demo: DemoSite;
  const login = (fields: Record<string, string>) => postForm(demo.url + LOGIN_PATHS[0], fields);
  beforeAll(async () => {
    demo = await start();
  });

  // A wrong password and an unknown user give the same message. The other three accounts use the
  // usual password and are refused for their own state.
  test.each([
    [{...credentials('staff'), password: 'guess'}, 'Wrong email or password'],
    [credentials('nobody'), 'Wrong email or password'],
    [credentials('blocked'), 'User is blocked'],
    [credentials('noapp'), 'App is blocked for this user.'],
    [credentials('sms'), 'User have to verify his phone'],
  ])('%p is refused: %s', async (fields, message) => {
    expect(await login(fields)).toEqual({is_error: 1, error_message: message});
  });

  test('works by name or e-mail address, also as a multipart form', async () => {
    const form = new FormData();
    // The capital letter checks that case is ignored. No content type is set by hand, since
    // `fetch` has to add the boundary of the multipart form itself.
    Object.entries(credentials('Staff@riverbend.example.org')).forEach(([name, value]) => form.append(name, value));
    const reply = await fetch(demo.url + LOGIN_PATHS[0], {method: 'POST', body: form});
    const {values} = (await reply.json()) as Record<string, any>;
    expect(values).toEqual((await login(credentials('staff'))).values);
    expect(values.absolute_rest_url).toBe(`${demo.url}/wp-json/quillery/v3/rest`);
  });

  test('a code is only sent to the number in the profile, and expires', async () => {
    const send = (phone: string) =>
      postForm(`${demo.url}/quillery/fernhop/double_authentications`, {email_or_username: 'sms', phone});
    const withCode = (code: string) => login({...credentials('sms'), sms_code: code});

    // This is the code that is accepted at the end. It fails here because nothing has been sent
    // yet, and the refused number in the next step doesn't change that.
    expect((await withCode('2468')).error_message).toBe('SMS код не вірний');
    expect((await send('12345')).error_message).toBe('У профілі користувача вказано інший номер');
    expect((await send('+442079460103')).is_error).toBe(0);
    expect((await withCode('0000')).error_message).toBe('SMS код не вірний');
    await fetch(`${demo.url}/_demo/expire-sms`);
    // The right code is now refused for its age, with a message that differs from the one for a
    // wrong code. Sending again makes it valid.
    expect((await withCode('2468')).error_message).toBe('SMS code time has expired');
    await send('+442079460103');
    expect((await withCode('2468')).values.display_name).toBe('Harriet Barlow');
  });
});

describe('registration', () => {
  // Meets all registration rules, so that a test which changes one field is refused for that field
  // alone.
  const applicant = {
    email: 'ada@new.example',
    username: 'ada.new',
    password: 'Secret123',
    first_name: 'Ada',
    last_name: 'New',
  };
  // The record travels as a JSON string inside a form field, next to the names of the entity and
  // the action. `changes` win over the applicant's own values.
  const register = ({url}: DemoSite, path: string, changes = {}) =>
    postForm(url + path, {
      entityName: 'FernhopCmsRegistration',
      actionName: 'create',
      entityData: JSON.stringify({...applicant, ...changes}),
    });

  test('a new user can log in at once and has a contact of their own', async () => {
    const demo = await start();
    expect((await register(demo, PUBLIC_API)).values[0].success_code).toBe('registration_success');
    // The field is called `email`, but takes the login name as well.
    const {values} = await postForm(demo.url + LOGIN_PATHS[0], {email: 'ada.new', password: applicant.password});
    expect(values.display_name).toBe('Ada New');
    expect((await connect(demo, 'ada.new').get('Contact')).values[0].email).toBe('ada@new.example');
  });

  test.each([
    [{username: 'ad'}, 'username_has_not_enough_characters'],
    [{username: 'staff'}, 'username_already_exists'],
    [{email: 'staff@riverbend.example.org'}, 'email_already_exists'],
    [{email: 'ada'}, 'email_is_not_valid'],
    [{password: 'Short1'}, 'password_has_not_enough_characters'],
    [{password: 'secret123'}, 'password_has_not_enough_characters_in_upper_case'],
    [{password: 'SecretSecret'}, 'password_has_not_enough_integers'],
  ])('%p is refused', async (changes, code) => {
    // Uses the site that was started first, so an earlier test must have run. In a full run that
    // is the "main" site of the first block, where the applicant was never registered.
    expect((await register(started[0], PUBLIC_API, changes)).error_code).toBe(code);
  });

  test("an account that needs an approval can't be used before that", async () => {
    const demo = await start({site: 'approval'});
    const path = '/index.php/?option=com_quillery&task=quillery/fernhop/public/api';
    const {values} = await register(demo, path);
    expect(values[0].success_code).toBe('registration_success_administrator_confirmation');
    const login = () => postForm(demo.url + LOGIN_PATHS[3], {email: applicant.email, password: applicant.password});
    // The new account exists already, but gets the same message as a blocked user until it is
    // approved.
    expect((await login()).error_message).toBe('User is blocked');
    await fetch(`${demo.url}/_demo/approve?login=${applicant.username}`);
    expect((await login()).is_error).toBe(0);
  });
});

test("visitors see public events only, and none where the site doesn't allow it", async () => {
  const ask = async (site: string, path: string) => {
    const {url} = await start({site});
    // Asks for events that are not public on purpose: the site must not let the request decide
    // what visitors see.
    return postForm(url + path, {entityName: 'Event', actionName: 'get', entityData: '{"sequential":1,"is_public":0}'});
  };
  const {values} = await ask('main', PUBLIC_API);
  expect(values.map((row: any) => row.title)).toContain('Summer fair');
  expect(values.map((row: any) => row.title)).not.toContain('Annual meeting');
  // The private site takes the extension's page from the path, so the address used for "main"
  // would not reach its API.
  expect((await ask('private', '/quillery/fernhop/public/api')).is_error).toBe(1);
});
