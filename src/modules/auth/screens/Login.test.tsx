import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type UnknownAction} from 'redux';

import {AppConfig} from '#/core/config/AppConfig';
import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {withRoot} from '#/core/navigation/layout';
import {NavigationService} from '#/core/navigation/NavigationService';
import {PageRoot} from '#/core/navigation/pageContext';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {ActionTypes as PinCodeActionTypes} from '#/modules/pinCode/actions';

import {Actions, ActionTypes} from '../actions';
import {authConfig} from '../config';
import {reducer} from '../slice';
import Login from './Login';

const site = 'https://crm.example.org';
const settings = {domain: site, publicAccess: true, permissions: {view_public_event: '1'}, cms: 'Joomla'} as any;

const navigation = {
  pushScreen: jest.spyOn(NavigationService, 'pushScreen').mockResolvedValue(),
  switchToScreen: jest.spyOn(NavigationService, 'switchToScreen').mockResolvedValue(),
  switchToTabs: jest.spyOn(NavigationService, 'switchToTabs').mockResolvedValue(),
};

const frame = {x: 0, y: 0, width: 390, height: 844};
const insets = {top: 0, right: 0, bottom: 0, left: 0};

/** Renders the login with a real slice but no workers: tests dispatch the workers' actions. */
const open = (props = {}) => {
  const requests: any[] = [];
  const store = legacy_createStore(
    combineReducers({
      auth: reducer,
      requests: (state = null, action: UnknownAction) => (requests.push(action), state),
    }),
  );
  store.dispatch(Actions.hideTips());
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{frame, insets}}>
        <PageRoot id="page1">
          <Login componentId="page1" {...props} />
        </PageRoot>
      </SafeAreaProvider>
    </Provider>,
  );
  const lastRequest = (type: string) => requests.findLast((action) => action.type === type);
  return {dispatch: (...actions: any[]) => act(() => actions.forEach(store.dispatch)), lastRequest};
};

const type = (testID: string, value: string) => fireEvent.change(screen.getByTestId(testID), {target: {value}});

beforeEach(() => {
  void engine.change((layout) => withRoot(layout, {id: 'root', stacks: [['page1']], selected: 0}));
  setupConfig({root: {quilleryApi: {server: site}}, modules: {auth: authConfig}});
  jest.clearAllMocks();
});
afterEach(cleanup);

const endCheck = [Actions.checkInstallStarted(), Actions.checkInstallSuccess()];
const loadSettings = (data: any) => [
  Actions.publicAccessRequestStarted(site),
  Actions.setPublicComponents(data),
  Actions.publicAccessSuccess(data),
];

test('a site with a public area leads to it, unless the user has just logged out there', () => {
  const visit = (props = {}) => {
    const {dispatch, lastRequest} = open(props);
    type('auth.websiteUrlInputFirst', 'crm.example.org/');
    fireEvent.click(screen.getByTestId('auth.buttonConfirmWebsite'));
    expect(lastRequest(ActionTypes.IS_SITE_ALIVE).playload).toBe(site);
    dispatch(...endCheck);
    expect(lastRequest(ActionTypes.PUBLIC_ACCESS_REQUEST).playload).toEqual({domain: site});
    dispatch(...loadSettings(settings));
  };
  visit();
  expect(navigation.switchToTabs.mock.calls).toEqual([['public']]);
  cleanup();
  visit({withoutRedirectToPublic: true});
  expect(navigation.switchToTabs).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('auth.domainValue').textContent).toBe(site);
});

test('on a site with a public area, a refused login stays on the form', () => {
  const {dispatch} = open({toMainLogin: true});
  dispatch(...loadSettings(settings));
  navigation.switchToTabs.mockClear();
  dispatch(Actions.loginRequestStarted(), Actions.loginFailure('WRONG_EMAIL_OR_PASSWORD'));
  dispatch(Actions.loginRequestStarted(), Actions.checkInstallFailure('NO_PERMISSIONS'));
  expect(navigation.switchToTabs).not.toHaveBeenCalled();
  expect(navigation.pushScreen.mock.calls).toEqual([['page1', 'auth.NoPermissions', {isAutomatic: true}]]);
});

test("Back doesn't lead to the public area while a login is running", () => {
  const {dispatch} = open({toMainLogin: true});
  dispatch(...loadSettings(settings));
  navigation.switchToTabs.mockClear();
  const button = () => screen.getByTestId('auth.fieldLabels.backButton');
  const goBack = () => act(() => void engine.pressBack());
  type('auth.fieldLabels.login', 'ann');
  dispatch(Actions.loginRequestStarted());
  goBack();
  expect(navigation.switchToTabs).not.toHaveBeenCalled();
  expect(button().closest('[inert]')).not.toBeNull();
  dispatch(Actions.loginFailure('NETWORK_ERROR'));
  expect(screen.getByTestId('auth.error.message').textContent).toContain('Unable to connect');
  expect((screen.getByTestId('auth.fieldLabels.login') as HTMLInputElement).value).toBe('ann');
  goBack();
  expect(navigation.switchToTabs).toHaveBeenCalledWith('public');
});

test("Back leads to the visitor's tabs even if the site can't be reached", () => {
  const {dispatch} = open({toMainLogin: true});
  dispatch(Actions.loadSuccess({domain: site, publicComponents: ['publicEvents']}));
  fireEvent.click(screen.getByTestId('auth.fieldLabels.backButton'));
  expect(navigation.switchToTabs).toHaveBeenCalledWith('public');
});

test('a scanned login is filled into the form, even if the site has a public area', () => {
  const {dispatch} = open();
  fireEvent.click(screen.getByTestId('auth.buttonScanQR'));
  const {passProps} = navigation.pushScreen.mock.calls[0][2] as any;
  act(() => void passProps.onSetDataFromQr({domain: site, login: 'ann', password: 'secret'}));
  dispatch(...endCheck, ...loadSettings(settings));
  expect(navigation.switchToTabs).not.toHaveBeenCalled();
  const valueOf = (testID: string) => (screen.getByTestId(testID) as HTMLInputElement).value;
  expect([valueOf('auth.fieldLabels.login'), valueOf('auth.fieldLabels.password')]).toEqual(['ann', 'secret']);
});

test('a successful login opens the main tabs, and only then offers a PIN', async () => {
  const {dispatch, lastRequest} = open({toMainLogin: true});
  type('auth.fieldLabels.login', 'ann');
  type('auth.fieldLabels.password', 'secret ');
  fireEvent.click(screen.getByTestId('auth.buttonTitle'));
  expect(lastRequest(ActionTypes.LOGIN_REQUEST).playload).toEqual({email: 'ann', password: 'secret ', domain: site});

  let showTabs = () => {};
  navigation.switchToTabs.mockReturnValueOnce(new Promise((resolve) => (showTabs = resolve)));
  const reset = {type: GlobalActionTypes.RESET};
  const user = {apiKey: 'key', userId: 7, domain: site} as any;
  dispatch(Actions.loginRequestStarted(), reset, Actions.loginRequestStarted(), Actions.loginSuccess(user));
  expect(navigation.switchToTabs.mock.calls).toEqual([['main']]);
  expect(lastRequest(PinCodeActionTypes.ASK_USE_PIN_CODE)).toBeUndefined();
  await act(async () => showTabs());
  expect(lastRequest(PinCodeActionTypes.ASK_USE_PIN_CODE)).toBeDefined();
});

test.each([
  ['NOT_INSTALLED_CRM', 'auth.NoCrm'],
  ['NOT_INSTALLED_EXT', 'auth.NoExt'],
  ['NOT_INSTALLED_WP_PLUGIN', 'auth.NoWpPlugin'],
  ['WRONG_EXT_NAME', 'auth.WrongExtName'],
  ['NO_PERMISSIONS', 'auth.NoPermissions'],
  ['SOMETHING_NEW', 'auth.NoExtOrCrm'],
])('%s opens %s, each time', (kind, explanation) => {
  const {dispatch} = open();
  const failCheck = () => dispatch(Actions.checkInstallStarted(), Actions.checkInstallFailure(kind));
  failCheck();
  failCheck();
  expect(navigation.pushScreen.mock.calls).toEqual([
    ['page1', explanation, {isAutomatic: true}],
    ['page1', explanation, {isAutomatic: true}],
  ]);
});

test('the form says what was wrong with a login', () => {
  const {dispatch} = open({toMainLogin: true});
  const fail = (error: string) => {
    dispatch({type: GlobalActionTypes.RESET}, Actions.loginRequestStarted(), Actions.loginFailure(error));
    return screen.queryByTestId('auth.error.message')?.textContent;
  };
  fireEvent.click(screen.getByTestId('auth.buttonTitle'));
  expect(screen.getByTestId('auth.error.message').textContent).toBe('Enter Login');
  expect(fail('WRONG_EMAIL_OR_PASSWORD')).toBe('Login or Password is incorrect');
  expect(fail('UNKNOWN_ERROR')).toBe('Please install Fernhop extension in your Quillery');
  expect(fail('a failure of the site itself')).toBeUndefined();
  expect(fail('TIMEOUT_ERROR')).toContain('Check the website URL or internet connection');
});

test('a login that needs a confirmation passes its password only to the next page', () => {
  const {dispatch} = open({toMainLogin: true});
  type('auth.fieldLabels.login', 'ann');
  type('auth.fieldLabels.password', 'secret');
  dispatch(Actions.loginRequestStarted(), Actions.loginFailure('SECOND_AUTH_NEEDED'));
  const passProps = {loginValue: 'ann', passwordValue: 'secret', domainValue: site};
  expect(navigation.pushScreen.mock.calls).toEqual([['page1', 'auth.SecondaryAuth', {passProps, isAutomatic: true}]]);
});

describe('an app built for one site', () => {
  beforeEach(() => void (AppConfig.auth.showDomain = false));

  test('checks the site behind the splash screen, then shows its form', async () => {
    const {dispatch, lastRequest} = open();
    expect(lastRequest(ActionTypes.IS_SITE_ALIVE).playload).toBe(site);
    await screen.findByTestId('splash');
    dispatch(...endCheck, ...loadSettings({...settings, publicAccess: false}));
    expect(screen.queryByTestId('splash')).toBeNull();
    expect(screen.queryByTestId('auth.domainValue')).toBeNull();
    expect(screen.queryByTestId('auth.fieldLabels.backButton')).toBeNull();
  });

  test('logs in to the site of either setting', () => {
    AppConfig.quilleryApi.server = '';
    AppConfig.auth.server = site;
    const {dispatch, lastRequest} = open();
    expect(lastRequest(ActionTypes.IS_SITE_ALIVE).playload).toBe(site);
    dispatch(...endCheck, ...loadSettings({...settings, publicAccess: false}));
    type('auth.fieldLabels.login', 'ann');
    type('auth.fieldLabels.password', 'secret');
    fireEvent.click(screen.getByTestId('auth.buttonTitle'));
    expect(lastRequest(ActionTypes.LOGIN_REQUEST).playload.domain).toBe(site);
  });

  test("doesn't blame the address for a lost connection", () => {
    const {dispatch} = open({toMainLogin: true});
    dispatch(Actions.loginRequestStarted(), Actions.loginFailure('NETWORK_ERROR'));
    expect(screen.getByTestId('auth.error.message').textContent).toContain('Check your internet connection');
  });

  test("says that there is no internet when the site can't be reached", () => {
    const {dispatch} = open();
    dispatch(Actions.checkInstallStarted(), Actions.checkInstallFailure('WRONG_SITE_URL'));
    expect(navigation.switchToScreen.mock.calls).toEqual([['auth.NoInternet']]);
  });
});
