import {NavigationService} from '#/core/navigation/NavigationService';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {AlertUtils} from '#/core/utils/AlertUtils';
import globalModule, {Actions as GlobalActions} from '#/modules/global';
import memberships from '#/modules/memberships';
import {Actions as MembershipsActions} from '#/modules/memberships/actions';
import {cookies} from '#/platform/cookies';
import {otherWindows} from '#/platform/otherWindows';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {clearCookies, setCookies} from './workers/siteCookies';

import auth, {Actions} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({
  NavigationService: {currentRootScreen: 'auth.Login', switchToScreen: jest.fn(), switchToTabs: jest.fn()},
}));

const LOGIN = '/index.php?q=quillery/fernhop/auth&page=Quillery';
const SETTINGS = '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/settings';
const REMOVE_TOKEN = '/index.php/?page=Quillery&q=quillery/fernhop/delete_push_token';

const granted = {contact: {view: {my: '1'}}, access: {accessQuillery: '1'}, case: {view: {my: '1'}}};
const settings = {
  is_fernhop_ext_has_right_folder_name: 1,
  is_allow_public_info_api: 1,
  is_showed_news_in_public_area: 1,
  site_name: 'Green Valley',
  permissions: {view_public_event: '1', view_public_donation: '0'},
  cms: 'Joomla',
  ext_version: '6.0',
  quillery_enable_components: ['QuilEvent'],
  news_rss_feed_url: 'https://green.example/feed',
  time_zone_utc_offset: 2,
};

const site = setUpTestSite([globalModule, auth, memberships]);

const answerLogin = (values: object = {}) =>
  site.answer(LOGIN, {
    values: {api_key: 'user-key', key: 'site-key', id: '7', cms: 'Drupal', rest_path: '/crm/rest', ...values},
  });

const answerReads = ({
  permission = granted as object,
  system = {ext_version: '6.0', time_zone_utc_offset: '2'},
} = {}) => {
  site.answer('Setting.get', {values: [{enable_components: ['QuilCase']}]});
  site.answer('FernhopPermission.get', {values: [permission]});
  site.answer('FernhopSystem.get', {values: [system]});
  site.answer('OptionValue.get', {values: [{label: 'Fälle', name: 'fernhop_tab_cases', weight: '1'}]});
};

/** Starts the app without a stored site. */
const start = (stored?: object) => site.startApp({stored: {'auth-data': null, ...stored}});

const login = (code?: string) => Actions.loginRequest({email: 'ann', password: 'secret', domain: site.url, code});

const calls = () => site.requests.map(({call}) => call);

beforeEach(() => void jest.clearAllMocks());

test('a login fetches permissions and settings, then stores the user', async () => {
  answerLogin();
  answerReads();
  const {dispatch, until, getState, entries, restApi} = await start();
  dispatch(login());
  await until(({auth: {apiKey}}) => apiKey);

  expect(calls()).toEqual([LOGIN, 'Setting.get', 'FernhopPermission.get', 'FernhopSystem.get', 'OptionValue.get']);
  expect(site.requests[0].form).toEqual({email: 'ann', password: 'secret'});
  expect(site.requests[1].address).toMatch(/^\/crm\/rest\?/);
  expect(site.requests[1].query).toMatchObject({api_key: 'user-key', key: 'site-key'});

  expect(getState().auth).toMatchObject({userId: '7', domain: site.url, inProgress: false, error: ''});
  expect(getState().global.orderedTabs).toHaveLength(1);
  expect(restApi.options.userId).toBe('7');
  await until(() => entries.has('global-data'));
  expect(entries.get('auth-data')).toMatchObject({userId: '7', apiKey: 'user-key'});
  expect(JSON.stringify([...entries])).not.toContain('secret');
});

test("the next start uses the site's REST address without any request", async () => {
  answerLogin();
  answerReads();
  const first = await start();
  first.dispatch(login());
  await first.until(() => first.entries.has('auth-data') && first.entries.has('global-data'));
  site.requests.length = 0;

  const second = await start(Object.fromEntries(first.entries));
  expect(calls()).toEqual([]);
  expect(second.getState().auth).toMatchObject({userId: '7', restAddress: '/crm/rest'});
  expect(second.restApi.options).toMatchObject({path: '/crm/rest', apiKey: 'user-key', siteKey: 'site-key'});
});

type Reads = Parameters<typeof answerReads>[0];

const refusing = (reads: object) => () => {
  answerLogin();
  answerReads(reads as Reads);
};

test.each<[string, () => void, object]>([
  [
    'a wrong password',
    () => site.answer(LOGIN, {is_error: 1, error_message: 'Wrong email or password'}),
    {error: 'WRONG_EMAIL_OR_PASSWORD'},
  ],
  ['an old extension', refusing({system: {ext_version: '0.9'}}), {error: 'MIN_EXTENSION_VERSION'}],
  ['a missing extension', refusing({system: {}}), {checkInstallErrorMessage: 'NOT_INSTALLED_CRM_OR_EXT'}],
  [
    'a missing permission to use the app',
    refusing({permission: {contact: {view: {my: '1'}}}}),
    {checkInstallErrorMessage: 'NO_PERMISSIONS'},
  ],
  [
    'a site that breaks down',
    () => {
      answerLogin();
      site.answer('*', {is_error: 1, error_message: 'A fatal error was triggered'});
    },
    {error: 'API_ERROR'},
  ],
])('%s changes nothing but the error message', async (_, refuse, message) => {
  site.answer(SETTINGS, settings);
  const {dispatch, until, getState, entries, restApi} = await start();
  dispatch(Actions.publicAccessRequest({domain: site.url}));
  await until(({auth: {publicAccess}}) => publicAccess);
  const before = structuredClone({state: getState(), stored: [...entries], client: restApi.options});

  refuse();
  // The same refusal twice in a row has to show its message each time.
  for (let attempt = 1; attempt <= 2; attempt++) {
    dispatch(login());
    expect(getState().auth).toMatchObject({error: '', checkInstallErrorMessage: '', inProgress: true});
    await until(({auth}) => !auth.inProgress);
    expect(getState()).toEqual({...before.state, auth: {...before.state.auth, ...message}});
  }
  expect({stored: [...entries], client: restApi.options}).toEqual({stored: before.stored, client: before.client});
});

test('after a refused login, missing public settings are fetched', async () => {
  site.answer(LOGIN, {is_error: 1, error_message: 'Wrong email or password'});
  site.answer(SETTINGS, settings);
  const {dispatch, until, getState} = await start();
  dispatch(login());
  await until(({auth: {error}}) => error === 'WRONG_EMAIL_OR_PASSWORD');
  await until(({global}) => global.permission.view_public_event);
  expect(getState().auth).toMatchObject({publicAccess: true, siteName: 'Green Valley', userId: 0});
});

test('a late response for a visitor is ignored after a login', async () => {
  site.answer(LOGIN, {is_error: 1, error_message: 'Wrong email or password'});
  answerLogin();
  answerReads();
  const {dispatch, until, getState, authApi, restApi} = await start();
  let sendSettings = (_: any) => {};
  jest.spyOn(authApi, 'publicAccess').mockReturnValue(new Promise((resolve) => (sendSettings = resolve)));

  dispatch(login());
  await until(({auth: {error}}) => error);
  dispatch(login());
  await until(({auth: {apiKey}}) => apiKey);
  sendSettings({publicAccess: true, permissions: {}, cms: 'Joomla'});
  await new Promise(setImmediate);

  expect(getState().global.permission).toEqual(granted);
  expect(restApi.options.path).toBe('/crm/rest');
});

test("a logout deletes the user's data, ends their push messages and shows the public site", async () => {
  answerLogin({cookies: [{domain: 'https://green.example', attributes: {SESSION: 'abc'}}]});
  answerReads();
  site.answer(SETTINGS, settings);
  site.answer(REMOVE_TOKEN, {values: []});
  const {dispatch, until, getState, entries, restApi} = await start();
  dispatch(login());
  await until(({auth: {apiKey}}) => apiKey);
  dispatch(GlobalActions.setPushToken('phone'));

  // The user may close the app as soon as the login screen is shown.
  let wasKept = true;
  jest.mocked(NavigationService.switchToScreen).mockImplementationOnce(async () => {
    wasKept = entries.has('auth-data');
  });
  // Two requests fail, as the server no longer knows the key.
  const alert = jest.spyOn(AlertUtils, 'alertNoteAsync').mockResolvedValue(false);
  dispatch({type: GlobalActionTypes.ON_WRONG_API_KEY});
  dispatch({type: GlobalActionTypes.ON_WRONG_API_KEY});
  await until(({auth: {publicAccess}}) => publicAccess);
  await until(() => entries.get('global-data')?.pushTokenDisable.length === 0);

  expect(wasKept).toBe(false);
  expect(alert.mock.calls).toEqual([['You have been logged out', expect.any(String)]]);
  expect(NavigationService.switchToScreen).toHaveBeenCalledWith('auth.Login', {
    toMainLogin: true,
    domainAlternative: site.url,
    withoutRedirectToPublic: true,
  });
  expect(site.requests.find(({call}) => call === REMOVE_TOKEN)?.form).toEqual({contact_id: '7', token: 'phone'});
  expect(getState().auth.publicComponents).toEqual(['publicNews', 'publicEvents']);
  expect(restApi.options).toMatchObject({apiKey: '', siteKey: '', userId: 0});
  expect(entries.has('rest-address')).toBe(false);
  const left = JSON.stringify([getState(), ...entries]);
  for (const secret of ['user-key', 'site-key', 'SESSION', '"userId":"7"']) expect(left).not.toContain(secret);
});

test('after a logout on a slow connection the login is soon usable, and the public area still appears', async () => {
  const {dispatch, until, getState, authApi} = await start({'auth-data': {userId: '7', domain: site.url}});
  let sendSettings = (_: any) => {};
  jest.spyOn(authApi, 'publicAccess').mockReturnValue(new Promise((resolve) => (sendSettings = resolve)));

  jest.useFakeTimers();
  dispatch(Actions.logout());
  await jest.advanceTimersByTimeAsync(2900);
  expect(getState().auth).toMatchObject({userId: 0, inProgress: true});
  await jest.advanceTimersByTimeAsync(200);
  expect(getState().auth.inProgress).toBe(false);
  jest.useRealTimers();

  sendSettings({publicAccess: true, permissions: {view_public_event: '1'}, cms: 'Joomla'});
  await until(({auth}) => auth.publicAccess && auth.domain === site.url);
});

test("a window with the data of a replaced user doesn't log the new one out", async () => {
  const {dispatch, settle, entries} = await start({'auth-data': {userId: '7', domain: site.url}});
  const isReplaced = jest.spyOn(otherWindows, 'isReplaced').mockReturnValue(true);
  dispatch({type: GlobalActionTypes.ON_WRONG_API_KEY});
  await settle();
  isReplaced.mockRestore();
  expect(entries.get('auth-data')).toMatchObject({userId: '7'});
});

test("a logout without a connection keeps the site's address, but nothing of the user", async () => {
  const user = {userId: '7', apiKey: 'user-key', domain: site.url, showTips: false};
  const {dispatch, until, getState, entries} = await start({'auth-data': user});
  // The login form hides the tips when it opens, which is before the reset.
  let storedMeanwhile: unknown;
  jest.mocked(NavigationService.switchToScreen).mockImplementationOnce(async () => {
    dispatch(Actions.setHideTips());
    await new Promise(setImmediate);
    storedMeanwhile = entries.get('auth-data');
  });
  site.answer(SETTINGS, '', {breaks: 'half'});
  dispatch(Actions.logout());
  await until(({auth: {error}}) => error);
  expect(storedMeanwhile).toBeUndefined();
  expect(getState().auth).toMatchObject({userId: 0, domain: site.url});
  expect(entries.get('auth-data')).toMatchObject({userId: 0, apiKey: '', domain: site.url, showTips: false});
});

test('a logout cancels running requests without a message', async () => {
  const {dispatch, until, settle, actions, statusOf} = await start({'auth-data': {userId: '7', domain: site.url}});
  site.answer(SETTINGS, settings);
  site.answer('*', '', {breaks: 'before'});
  const fetching = MembershipsActions.fetchOne('5');
  dispatch(fetching);
  await until(() => statusOf(fetching.requestKey) === 'inprogress' && site.requests.length);
  // The pages stay mounted until the login form is shown.
  const comeSlowly = () => new Promise<void>((resolve) => setTimeout(resolve, 50));
  jest.mocked(NavigationService.switchToScreen).mockImplementationOnce(comeSlowly);
  dispatch(Actions.logout());
  await until(({auth}) => !auth.userId);
  await settle();
  expect(actions.filter(({type}) => type === GlobalActions.requestFailed.type)).toEqual([]);
});

test("a start without a login fetches the site's current public tabs and its clock", async () => {
  const visitor = {userId: 0, domain: site.url, publicComponents: ['publicNews', 'publicEvents']};
  site.answer(SETTINGS, {...settings, is_allow_public_info_api: 0});
  const {getState, entries} = await start({'auth-data': visitor});
  expect(getState().auth.publicComponents).toEqual(['publicNews']);
  // Not stored after a logout without a connection.
  expect(getState().global.serverTimeZoneUTCOffset).toBe(2);
  expect(entries.get('auth-data')).toMatchObject({domain: site.url, publicComponents: ['publicNews']});
});

test.each([
  {type: GlobalActionTypes.ON_CONNECTION_TYPE, connectionType: 'wifi'},
  {type: GlobalActionTypes.ON_APP_RETURNED},
])('a visitor who started offline can create an account after $type', async (action) => {
  const {dispatch, until, getState} = await start({'auth-data': {userId: 0, domain: site.url}});
  expect(getState().auth.isAllowCMSRegistration).toBe(0);
  site.answer(SETTINGS, {...settings, is_allow_cms_registration: 1});
  dispatch(action);
  await until(({auth}) => auth.isAllowCMSRegistration && auth.publicAccess);
});

test('a site check also ends when nothing answers', async () => {
  const {dispatch, until, getState} = await start();
  dispatch(Actions.isSiteAlive('http://127.0.0.1:1'));
  await until(({auth: {checkInstallErrorMessage}}) => checkInstallErrorMessage);
  expect(getState().auth).toMatchObject({
    checkInstallInProgress: false,
    checkInstallErrorMessage: 'WRONG_SITE_URL',
  });
});

test('hidden tips stay hidden after a change of site and a restart', async () => {
  const {dispatch, until, getState, entries} = await start();
  dispatch(Actions.setHideTips());
  await until(() => entries.has('auth-data'));
  dispatch({type: GlobalActionTypes.RESET});
  expect(getState().auth.showTips).toBe(false);
  await new Promise(setImmediate);
  expect(entries.get('auth-data')).toMatchObject({userId: 0, showTips: false});
});

test('a site can set cookies only for itself, and only after the old ones have been deleted', async () => {
  const done: unknown[] = [];
  jest.spyOn(cookies, 'set').mockImplementation(async (...cookie) => void done.push(cookie));
  jest.spyOn(cookies, 'clearAll').mockImplementation(async () => {
    await new Promise(setImmediate);
    done.push('cleared');
  });
  const cookie = (domain: string) => ({domain, attributes: {SESSION: domain}});
  const clearing = clearCookies();
  setCookies('https://www.oak.example', [cookie('.oak.example'), cookie('https://bank.example')]);
  await clearing;
  await new Promise(setImmediate);
  expect(done).toEqual(['cleared', ['.oak.example', 'SESSION', '.oak.example', true]]);
});
