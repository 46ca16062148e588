import type {ReduxStore} from '#/core/store/AppStore';
import {KeyValueStore} from '#/core/store/KeyValueStore';
import type {PushMessage} from '#/platform/push/types';

import {DeepLinks} from './DeepLinks';
import {Notifications} from './Notifications';

type PushService = {
  isAvailable: boolean;
  permission: string;
  answer: string;
  shown: PushMessage[];
  initial: PushMessage | null;
  receive(message: PushMessage): void;
  open(message: PushMessage): void;
  refreshToken(token: string): void;
};

const dispatch = jest.fn();
const state = {
  global: {pushToken: '', system: {ext_version: '10.1'}},
  auth: {userId: 7, domain: 'https://crm.example'},
  more: {enableNotifications: true},
};
const store = {dispatch, getState: () => state} as unknown as ReduxStore;
const {push} = (globalThis as unknown as {fernhopPlatform: {push: PushService}}).fernhopPlatform;

const removal = [
  {type: 'QUIL/GLOBAL/SET_PUSH_TOKEN_DISABLE', token: 'old', userId: 7, domain: 'https://crm.example'},
  {type: 'QUIL/GLOBAL/SET_PUSH_TOKEN', token: ''},
  {type: 'QUIL/GLOBAL/SET_PUSH_TOKEN_SENT', tokenSent: false},
];
const update = (token: string) => ({type: 'QUIL/GLOBAL/ON_UPDATE_PUSH_TOKEN', token});
const choice = (value: boolean) => ({type: 'TOGGLE_NOTIFY', value});
const dispatched = () => dispatch.mock.calls.map(([action]) => action);
const openLink = jest.spyOn(DeepLinks, 'handleDeepLink').mockImplementation(() => {});

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  push.isAvailable = true;
  push.permission = 'granted';
  push.initial = {id: '0', title: '', body: '', data: {entity: 'Event', id: '3'}};
  await Notifications.init(store);
  await Notifications.requestToken();
});

it('registers the phone and opens the record of the notification that started the app', () => {
  expect(dispatched()).toEqual([choice(true), update('browser-token')]);
  expect(openLink).toHaveBeenCalledWith({link: 'Event', payload: '3'});
});

describe('a request for the token', () => {
  beforeEach(async () => {
    dispatch.mockClear();
    await KeyValueStore.save('enableNotifications', 'on');
  });

  it.each([
    {
      name: 'removes a stored token if the extension is too old',
      version: '4.9',
      storedToken: 'old',
      permission: 'granted',
      expected: removal,
    },
    {
      name: 'does nothing if the extension is too old and no token is stored',
      version: '4.9',
      storedToken: '',
      permission: 'granted',
      expected: [],
    },
    {
      name: 'removes a stored token if the phone no longer allows notifications',
      version: '5.0',
      storedToken: 'old',
      permission: 'denied',
      expected: removal,
    },
    {
      name: 'registers the current token if the phone allows notifications',
      version: '5.0',
      storedToken: 'old',
      permission: 'granted',
      expected: [update('browser-token')],
    },
  ])('$name', async ({version, storedToken, permission, expected}) => {
    Object.assign(state.global, {pushToken: storedToken, system: {ext_version: version}});
    push.permission = permission;
    await Notifications.requestToken();
    expect(dispatched()).toEqual(expected);
  });

  it.each([
    ['granted', [choice(true), update('browser-token')]],
    ['denied', [choice(false)]],
  ])('asks the user and acts on the answer at once: %s', async (answer, expected) => {
    await KeyValueStore.delete('enableNotifications');
    Object.assign(state.global, {pushToken: '', system: {ext_version: '5.0'}});
    Object.assign(push, {permission: 'undetermined', answer});
    await Notifications.requestToken();
    expect(dispatched()).toEqual(expected);
  });
});

it("doesn't register the phone if the user has turned notifications off, even after the next login", async () => {
  dispatch.mockClear();
  push.permission = 'granted';
  await KeyValueStore.save('enableNotifications', 'off');
  await Notifications.requestToken();
  state.more.enableNotifications = false;
  push.refreshToken('new');
  expect(dispatched()).toEqual([]);
  state.more.enableNotifications = true;
});

it('registers a refreshed token only if the server supports it', () => {
  dispatch.mockClear();
  state.global.system.ext_version = '4.9';
  push.refreshToken('a');
  state.global.system.ext_version = '5.0';
  push.refreshToken('b');
  expect(dispatched()).toEqual([update('b')]);
});

it('shows notifications that arrive while the app is open', () => {
  const message = {id: '1', title: 'New case', body: 'Ann', data: {entity: 'Case', id: '4'}};
  push.receive(message);
  expect(push.shown).toEqual([message]);
});

it.each([
  ['an activity opens it', {entity: 'Activity', id: '5', body: 'was edited'}, {link: 'Activity', payload: '5'}],
  ['a deleted activity opens nothing', {entity: 'ActivityInCase', id: '5', body: 'was deleted'}, null],
  [
    'a deleted case opens the page of the case',
    {entity: 'Case', id: '5', body: 'was deleted'},
    {link: 'Case', payload: '5'},
  ],
  ['no record opens nothing', undefined, null],
])('a tap on a notification about %s', (_, data, link) => {
  openLink.mockClear();
  push.open({id: '1', title: '', body: '', data: data as PushMessage['data']});
  if (link) expect(openLink).toHaveBeenCalledWith(link);
  else expect(openLink).not.toHaveBeenCalled();
});
