import globalModule from '#/modules/global';
import {setUpTestSite, type TestApp} from '#/testing/setUpTestSite';

import auth, {Actions} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

const LOGIN = '/index.php?q=quillery/fernhop/auth&page=Quillery';
const CREATION = 'FernhopCmsRegistration.create';

const site = setUpTestSite([globalModule, auth]);

const newcomer = {email: 'ann@example.org', password: 'Secret 1', username: 'ann', firstname: 'Ann', lastname: 'Oak'};

const refuse = (error_message: string) => ({is_error: 1, error_message});
const taken = {is_error: 1, error_code: 'username_already_exists', error_message: 'Taken'};
const created = {values: [{success_code: 'registration_success'}]};

const register = async ({dispatch, until, getState}: TestApp, person = newcomer) => {
  dispatch(Actions.registrationRequest(person));
  expect(getState().auth.inProgressRegistration).toBe(true);
  await until(({auth}) => !auth.inProgressRegistration);
  const {registrationSuccessInfo, registrationError} = getState().auth;
  return registrationSuccessInfo || registrationError;
};

const start = async () => {
  const app = await site.startApp({userId: 0});
  app.authApi.setServer(site.url);
  return app;
};

test.each<[string, unknown, string]>([
  ['logs the user in', {values: {api_key: 'key', id: '7'}}, 'registration_success'],
  ['asks for an SMS code', refuse('User have to verify his phone'), 'registration_success'],
  ['has another user with that name', refuse('Wrong email or password'), 'USERNAME_ALREADY_EXISTS'],
  [
    'still needs a confirmation',
    refuse('User is blocked'),
    'registration_success_email_verification_administrator_confirmation',
  ],
])('a registration is repeated after a lost response, and the site %s', async (_, login, outcome) => {
  site.answer(CREATION, created, {breaks: 'half'});
  site.answer(CREATION, taken);
  site.answer(LOGIN, login);
  const app = await start();
  expect(await register(app)).toBe('CONNECTION_ERROR');
  expect(await register(app)).toBe(outcome);
  expect(site.requests.at(-1)?.form).toEqual({email: newcomer.email, password: newcomer.password});
});

test('after a second connection error, the next try still finds the account', async () => {
  site.answer(CREATION, created, {breaks: 'half'});
  site.answer(CREATION, taken);
  site.answer(LOGIN, {values: {id: '7'}}, {breaks: 'half'});
  site.answer(LOGIN, {values: {id: '7'}});
  const app = await start();
  expect([await register(app), await register(app), await register(app)]).toEqual([
    'CONNECTION_ERROR',
    'CONNECTION_ERROR',
    'registration_success',
  ]);
});

test('no login is tried after a first refusal, nor for an account with other data', async () => {
  site.answer(CREATION, taken);
  site.answer(CREATION, created, {breaks: 'half'});
  site.answer(CREATION, taken);
  const app = await start();
  expect(await register(app)).toBe('USERNAME_ALREADY_EXISTS');
  await register(app);
  expect(await register(app, {...newcomer, email: 'bob@example.org'})).toBe('USERNAME_ALREADY_EXISTS');
  expect(site.requests.filter(({call}) => call === LOGIN)).toEqual([]);
});
