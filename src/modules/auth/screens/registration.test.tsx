import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type Action, type UnknownAction} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import {speech} from '#/platform/speech';

import {Actions, ActionTypes} from '../actions';
import {authConfig} from '../config';
import {reducer} from '../slice';
import CreateAccount from './CreateAccount';
import SuccessfulRegistration from './SuccessfulRegistration';

const said = jest.spyOn(speech, 'say');

beforeEach(() => said.mockClear());
afterEach(cleanup);

const phone = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}};
const newcomer = {email: 'ann@example.org', password: 'secret', domain: 'https://crm.example.org'};

beforeAll(() => void setupConfig({modules: {auth: authConfig}}));

const Form = () => <CreateAccount componentId="page1" />;
const Success = () => (
  <SuccessfulRegistration componentId="page1" {...newcomer} registrationSuccess="registration_success" />
);

/** Renders a page with a real slice but no workers: tests dispatch the workers' actions. */
const open = (Page: ComponentType) => {
  const requests: UnknownAction[] = [];
  const recorder = (state = null, action: UnknownAction) => (requests.push(action), state);
  const store = legacy_createStore(combineReducers({auth: reducer, requests: recorder}));
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={phone}>
        <Page />
      </SafeAreaProvider>
    </Provider>,
  );
  const dispatch = (...actions: Action[]) => act(() => actions.forEach((action) => store.dispatch(action)));
  return {dispatch, sent: () => requests.filter(({type}) => type === ActionTypes.REGISTRATION_REQUEST).length};
};

test.each([
  ['USER_IS_BLOCKED', 'User is blocked'],
  ['The site stumbled', 'Unknown error'],
])("a failure of a new user's first login is reported: %s", (reason, message) => {
  const {dispatch} = open(Success);
  expect(said).not.toHaveBeenCalled();
  dispatch(Actions.loginRequestStarted(), Actions.loginFailure(reason));
  expect(said).toHaveBeenLastCalledWith(message);
});

describe('an account that is being created', () => {
  const account = {
    username: 'ann',
    password: 'secret',
    passwordConf: 'secret',
    firstName: 'Ann',
    lastName: 'Oak',
    email: 'ann@example.org',
  };
  const field = (name: string) => screen.getByTestId<HTMLInputElement>(`auth.CreateAccount.fieldLabels.${name}`);
  const fill = (values: object) =>
    Object.entries(values).forEach(([name, value]) => fireEvent.change(field(name), {target: {value}}));
  const press = (testID: string) => fireEvent.click(screen.getByTestId(testID));
  const register = () => {
    const page = open(Form);
    fill(account);
    press('auth.CreateAccount.buttonRegistration');
    page.dispatch(Actions.registrationRequestStarted());
    return page;
  };

  test.each([
    ['without a result', Actions.registrationSuccess(undefined), 'Unknown error'],
    ['too late', Actions.registrationFailure('TIMEOUT_ERROR'), 'Unable to connect'],
  ])('stays in the form, with an error message, when the site answers %s', (_, end, message) => {
    const {dispatch} = register();
    dispatch(end);
    expect(said).toHaveBeenLastCalledWith(expect.stringContaining(message));
    expect(Object.keys(account).map((name) => field(name).value)).toEqual(Object.values(account));
  });

  test('is requested only once, blocks the form, and logs in with the data that was sent', () => {
    const lead = jest.spyOn(NavigationService, 'pushScreen').mockResolvedValue();
    const {dispatch, sent} = register();
    fill({password: 'changed'});
    press('auth.CreateAccount.buttonRegistration');
    expect(sent()).toBe(1);
    expect(screen.getByTestId('auth.registration.loginBack').closest('[inert]')).not.toBeNull();
    dispatch(Actions.registrationSuccess('registration_success'));
    expect(lead.mock.calls[0][2]).toMatchObject({passProps: {email: 'ann@example.org', password: 'secret'}});
  });

  test("by a closed form doesn't affect the next one", () => {
    const {dispatch} = open(Form);
    dispatch(Actions.registrationRequestStarted(), Actions.registrationFailure('USERNAME_ALREADY_EXISTS'));
    expect(said).not.toHaveBeenCalled();
  });
});
