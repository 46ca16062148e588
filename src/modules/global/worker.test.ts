import {NavigationService} from '#/core/navigation/NavigationService';
import {GlobalActionTypes, type ServerApiErrorPayload} from '#/core/store/globalActions';
import {AlertUtils} from '#/core/utils/AlertUtils';
import auth, {Actions as AuthActions} from '#/modules/auth';
import memberships from '#/modules/memberships';
import {crashLog} from '#/platform/crashLog';
import {setUpTestSite} from '#/testing/setUpTestSite';

import globalModule, {Actions} from '.';

jest.mock('#/core/navigation/NavigationService', () => {
  const setRoot = (root: string) => async (screen: string) => {
    NavigationService.currentRootScreen = root || screen;
  };
  const NavigationService = {
    currentRootScreen: '',
    switchToScreen: jest.fn(setRoot('')),
    switchToTabs: jest.fn(setRoot('QUIL_MAIN_TABS')),
    showModal: jest.fn(),
  };
  return {NavigationService};
});

const REMOVE_TOKEN = '/index.php/?page=Quillery&q=quillery/fernhop/delete_push_token';
const navigation = jest.mocked(NavigationService);
const fetchTabs = {type: GlobalActionTypes.FETCH_ORDERED_TABS, switchToTabs: true};
const foreground = {type: GlobalActionTypes.ON_APP_FG, appLaunch: false};

const site = setUpTestSite([globalModule, auth, memberships]);

/** Starts the app again for a user who stayed logged in. */
const start = (stored: object = {}) => {
  const global = {system: {ext_version: '6.0'}, enabledBackendComponents: ['QuilCase'], ...stored};
  return site.startApp({userId: '7', stored: {'global-data': global, 'rest-address': '/rest'}});
};

const answerSite = ({version = '6.0', access = '1'} = {}) => {
  site.reset();
  site.answer('*', {values: []});
  site.answer('FernhopSystem.get', {values: [{ext_version: version}]});
  site.answer('FernhopPermission.get', {values: [{access: {accessQuillery: access}}]});
};

beforeEach(() => {
  jest.clearAllMocks();
  navigation.currentRootScreen = '';
  answerSite();
});
afterEach(() => jest.restoreAllMocks());

describe('the first tabs', () => {
  test("are in the site's order, by weight, without those that the user may not see", async () => {
    const tab = (name: string, weight: string) => ({label: name, name: `fernhop_tab_${name.toLowerCase()}`, weight});
    const tabs = [
      tab('Notes', '5'),
      tab('Calendar', '30'),
      tab('Surveys', '4'),
      tab('Contacts', '1'),
      tab('Activities', '20'),
    ];
    site.answer('OptionValue.get', {values: [...tabs, {label: 'Fälle', name: 'fernhop_tab_cases', weight: 0}]});
    const permission = {note: {view: {my: '1'}}, contact: {view: {my: '1'}}, case: {view: {my: '0'}}};
    const {dispatch, until, getState} = await start({permission});
    dispatch(fetchTabs);
    await until(() => navigation.currentRootScreen);
    expect(getState().global.orderedTabs.map(({label}) => label)).toEqual(['Contacts', 'Surveys', 'Notes']);
    expect(getState().global.orderedDrawerItems.map(({label}) => label)).toEqual(['Activities', 'Calendar']);
  });

  test("are shown even if the site's lists have invalid entries", async () => {
    const odd = [null, 'tabs', {label: null, name: null, weight: null}, {label: 5, name: 7, weight: 'heavy'}];
    const notes = {label: 'Notes', name: 'fernhop_tab_notes', weight: 3};
    site.answer('OptionValue.get', {values: [...odd, notes]});
    const {dispatch, until, getState} = await start({
      permission: {note: {view: {my: true}}, contact: 'all', case: null},
    });
    dispatch(fetchTabs);
    await until(() => navigation.currentRootScreen);
    expect(getState().global.orderedTabs).toContainEqual(notes);
  });

  test.each([
    ['answers with a web page', '<html>'],
    ['reports a server error', {is_error: 1, error_message: 'A fatal error was triggered'}],
  ])('are the same as before when the site %s', async (_, answer) => {
    site.answer('OptionValue.get', answer, {status: 503});
    const orderedTabs = [{label: 'Notes', name: 'fernhop_tab_notes', weight: 1}];
    const {dispatch, until, getState} = await start({orderedTabs});
    dispatch(fetchTabs);
    await until(() => navigation.currentRootScreen);
    expect(getState().global.orderedTabs).toEqual(orderedTabs);
  });

  test('neither open an app that a gate has closed nor return after a logout', async () => {
    const {dispatch, settle} = await start();
    for (const screen of ['global.NoPermission', 'auth.Login']) {
      navigation.currentRootScreen = screen;
      dispatch(fetchTabs);
      await settle();
    }

    navigation.currentRootScreen = '';
    dispatch(fetchTabs);
    dispatch({type: GlobalActionTypes.RESET});
    await settle();
    expect(navigation.switchToTabs).not.toHaveBeenCalled();
  });
});

describe('at each return to the app', () => {
  test.each([
    ['global.UpdateExtension', {version: '0.9'}],
    ['global.NoPermission', {access: '0'}],
  ])('%s closes it and opens it again', async (screen, refusal) => {
    const {dispatch, until} = await start();
    answerSite(refusal);
    dispatch(foreground);
    await until(() => navigation.currentRootScreen === screen);
    expect(navigation.switchToScreen).toHaveBeenCalledWith(screen, {isLogoutButtonVisible: true});

    answerSite();
    dispatch(foreground);
    await until(() => navigation.currentRootScreen === 'QUIL_MAIN_TABS');
  });

  test('a site that breaks down removes neither permissions nor features', async () => {
    const permission = {access: {accessQuillery: '1'}};
    const {dispatch, until, getState, settle} = await start({permission});
    site.reset();
    site.answer('*', {is_error: 1, error_message: 'A fatal error was triggered'});
    dispatch(foreground);
    await until(() => site.requests.length >= 3);
    await settle();
    expect(getState().global).toMatchObject({permission, system: {ext_version: '6.0'}});
    expect(navigation.currentRootScreen).toBe('');
  });

  test('the menu follows permissions that the site has given or withdrawn since', async () => {
    const tabs = ['Notes', 'Cases'].map((label) => ({label, name: `fernhop_tab_${label.toLowerCase()}`, weight: 1}));
    site.reset();
    site.answer('OptionValue.get', {values: tabs});
    const permission = {access: {accessQuillery: '1'}, note: {view: {my: '0'}}, case: {view: {my: '1'}}};
    site.answer('FernhopPermission.get', {values: [permission]});
    const {dispatch, until} = await start({
      permission: {...permission, note: {view: {my: '1'}}},
      orderedTabs: [tabs[0]],
    });
    dispatch(foreground);
    await until(({global}) => global.orderedTabs.map(({label}) => label).join() === 'Cases');
  });

  test('data that a damaged copy lacks is fetched again', async () => {
    site.answer('Setting.get', {values: [{enable_components: {1: 'QuilEvent'}}]});
    const {dispatch, until} = await start({enabledBackendComponents: []});
    dispatch(foreground);
    await until(({global}) => global.enabledBackendComponents.includes('QuilEvent'));
  });

  test('an old extension is mentioned once a day', async () => {
    const DAY = 86_400_000;
    const clock = jest.spyOn(Date, 'now');
    const {dispatch, until, settle, actions} = await start();
    const countFetches = () => actions.filter(({type}) => type === Actions.fetchSystemInfoSuccess.type).length;
    const countWarnings = async (time: number) => {
      const before = countFetches();
      clock.mockReturnValue(time);
      answerSite({version: '1.5'});
      dispatch(foreground);
      await until(() => countFetches() > before);
      await settle();
      return navigation.showModal.mock.calls.length;
    };
    expect(await countWarnings(DAY)).toBe(1);
    expect(await countWarnings(2 * DAY - 1)).toBe(1);
    expect(await countWarnings(2 * DAY)).toBe(2);
  });
});

test('a push token stays queued until its site has removed it', async () => {
  const other = {token: 'phone', userId: '9', domain: 'http://127.0.0.1:1'};
  const here = {token: 'phone', userId: '7', domain: site.url};
  site.answer(REMOVE_TOKEN, {values: []});
  const {dispatch, until, getState, entries} = await start({pushTokenDisable: [other, here]});
  dispatch(foreground);
  await until(({global}) => global.pushTokenDisable.length === 1);
  dispatch({type: GlobalActionTypes.RESET});
  await until(() => jest.mocked(console.warn).mock.calls.join().includes('disableTokensStack'));
  expect(getState().global.pushTokenDisable).toEqual([other]);
  expect(entries.has('auth-data')).toBe(false);
});

test.each([
  ['at the next return to the app', foreground],
  ['before the next login', AuthActions.loginRequest({email: 'ada', password: 'secret', domain: ''})],
])('a push token left on the site by an offline logout is removed %s', async (_, action) => {
  site.answer(REMOVE_TOKEN, {values: []});
  const left = {token: 'phone', userId: '7', domain: site.url};
  const {dispatch, until} = await site.startApp({userId: 0, stored: {'global-data': {pushTokenDisable: [left]}}});
  dispatch(action);
  await until(({global}) => global.pushTokenDisable.length === 0);
});

test('push messages turned off while the phone is being registered stay off', async () => {
  site.answer(REMOVE_TOKEN, {values: []});
  const register = site.answerLate('PushNotification.create', {values: []});
  const {dispatch, until, getState} = await start();
  dispatch(Actions.onUpdatePushToken('phone'));
  // As the switch in the settings does.
  dispatch(Actions.setPushTokenDisable('phone', '7', site.url));
  dispatch(Actions.setPushToken(''));
  const removals = () => site.requests.filter(({call}) => call === REMOVE_TOKEN).length;
  await until(() => removals() === 1);
  register();
  await until(() => removals() === 2);
  await until(({global}) => !global.pushTokenDisable.length);
  expect(getState().global.pushTokenSent).toBe(false);
});

describe('a server error', () => {
  const error = (payload: ServerApiErrorPayload) => ({type: GlobalActionTypes.ON_SERVER_API_ERROR, payload});
  let records: [number, string][];

  beforeEach(() => {
    records = [];
    jest.spyOn(crashLog, 'recordError').mockImplementation((...record) => void records.push(record));
  });

  test('is reported with its data only if the user agrees, who is asked once', async () => {
    let answer = (_: boolean) => {};
    const ask = jest
      .spyOn(AlertUtils, 'alertQuestionAsync')
      .mockReturnValue(new Promise((resolve) => (answer = resolve)));
    const {dispatch, until} = await start();
    dispatch(error({code: 5, message: 'First', data: {detail: 'x'}}));
    dispatch(error({code: 'late', message: 'Second', data: {detail: 'x'}}));
    expect(records).toEqual([[1, 'Code: late. Message: Second.']]);

    answer(true);
    await until(({global}) => global.sendServerApiFullError === 'yes');
    expect(records[1]).toEqual([5, 'Code: 5. Message: First. Data: {"detail":"x"}. Request: {}.']);
    expect(ask).toHaveBeenCalledTimes(1);
  });

  test('that closes the public area opens the login, once', async () => {
    const note = jest.spyOn(AlertUtils, 'alertNoteAsync').mockImplementation(async (_title, _text, options) => {
      options?.onPressOk?.();
      return false;
    });
    const {dispatch} = await start();
    const refused = error({code: 1, message: 'Not allow api with public info.'});
    dispatch(refused);
    expect(navigation.switchToScreen).toHaveBeenCalledWith('auth.Login');
    expect(records).toEqual([]);
    dispatch(refused);
    expect(note).toHaveBeenCalledTimes(1);
    expect(records).toHaveLength(1);
  });
});

test.each([
  [0, 0],
  ['3', '3'],
  [5.5, 5.5],
  [NaN, 2],
  [undefined, 2],
])('a site that reports the time zone offset %p gets %p on a phone with 2', (reported, offset) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-120);
  const state = globalModule.reducer!(undefined, Actions.fetchTimezoneUtcOffsetSuccess(reported));
  expect(state.serverTimeZoneUTCOffset).toBe(offset);
});
