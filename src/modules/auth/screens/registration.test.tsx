import {act, cleanup, render, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {combineReducers, legacy_createStore, type Action} from 'redux';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {setupConfig} from '#/core/config/setupConfig';

import {Actions} from '../actions';
import {authConfig} from '../config';
import {reducer} from '../slice';
import CreateAccount from './CreateAccount';
import SuccessfulRegistration from './SuccessfulRegistration';

afterEach(cleanup);

const phone = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}};
const newcomer = {email: 'ann@example.org', password: 'secret', domain: 'https://crm.example.org'};

beforeAll(() => void setupConfig({modules: {auth: authConfig}}));

const Form = () => <CreateAccount componentId="page1" />;
const Success = () => (
  <SuccessfulRegistration componentId="page1" {...newcomer} registrationSuccess="registration_success" />
);

test.each<[string, ComponentType, Action[], string]>([
  [
    'a registration that the site answers with nothing of use',
    Form,
    [Actions.registrationRequestStarted(), Actions.registrationSuccess(undefined)],
    'Unknown error',
  ],
  [
    'the first login of a new user',
    Success,
    [Actions.loginRequestStarted(), Actions.loginFailure('USER_IS_BLOCKED')],
    'User is blocked',
  ],
  [
    'one that fails for a reason without words',
    Success,
    [Actions.loginRequestStarted(), Actions.loginFailure('The site stumbled')],
    'Unknown error',
  ],
])('%s does not fail in silence', (_, Page, actions, message) => {
  const store = legacy_createStore(combineReducers({auth: reducer}));
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={phone}>
        <Page />
      </SafeAreaProvider>
    </Provider>,
  );
  expect(screen.queryByRole('alert')).toBeNull();
  act(() => actions.forEach((action) => store.dispatch(action)));
  expect(screen.getByRole('alert').textContent).toBe(message);
});
