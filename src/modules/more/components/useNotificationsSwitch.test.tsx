import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';

import {AppState} from '#/core/services/AppState';
import {Notifications} from '#/core/services/Notifications';
import type {ReduxStore} from '#/core/store/AppStore';

import {TOGGLE_NOTIFY} from '../actions';
import {SwitchRow} from './SwitchRow';
import {useNotificationsSwitch} from './useNotificationsSwitch';

jest.mock('#/core/services/Notifications', () => ({
  Notifications: {requestToken: jest.fn(async () => {}), removeToken: jest.fn(async () => {})},
}));

const {push, appInfo} = (globalThis as any).fernhopPlatform;

// Lets time pass between the presses, since an alert that is answered at once is shown again.
let now = 0;
jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000));

let chosen: boolean[];

const Row = () => {
  const {isOn, change} = useNotificationsSwitch();
  return (
    <SwitchRow title="Allow notifications" testID="switch" value={isOn} onChange={(value) => void change(value)} />
  );
};

const show = async (permission: string, enableNotifications: boolean) => {
  push.permission = permission;
  chosen = [];
  let isWanted = enableNotifications;
  const store = {
    getState: () => ({more: {enableNotifications: isWanted}}),
    subscribe: () => () => undefined,
    dispatch: ({type, value}: any) => {
      if (type !== TOGGLE_NOTIFY) return;
      isWanted = value;
      chosen.push(value);
    },
  } as unknown as ReduxStore;
  AppState.init(store);
  render(
    <Provider store={store}>
      <Row />
    </Provider>,
  );
  await act(async () => {});
};

const isOn = () => screen.getByTestId('switch').getAttribute('aria-checked') === 'true';
const press = (name: string | RegExp) => act(async () => void fireEvent.click(screen.getByRole('button', {name})));
const pressSwitch = () => act(async () => void fireEvent.click(screen.getByTestId('switch')));

const returnFromSettings = async (permission: string) => {
  push.permission = permission;
  for (const state of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
    await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  }
};

beforeEach(() => jest.clearAllMocks());

it.each([
  ['granted', true, true],
  ['granted', false, false],
  ['denied', true, false],
])('with the phone’s permission %s and the choice %s it is on: %s', async (permission, choice, expected) => {
  await show(permission, choice);
  expect(isOn()).toBe(expected);
});

it.each([
  ['registers the phone when it is turned on', false, 'requestToken'],
  ['unregisters the phone when it is turned off', true, 'removeToken'],
] as const)('%s', async (_, before, call) => {
  await show('granted', before);
  await pressSwitch();
  expect(Notifications[call]).toHaveBeenCalledTimes(1);
  expect(isOn()).toBe(!before);
  expect(chosen).toEqual([!before, !before]);
});

describe('without the phone’s permission', () => {
  it('turns off again when the user cancels', async () => {
    await show('denied', false);
    await pressSwitch();
    await press('Cancel');
    expect(isOn()).toBe(false);
    expect(chosen).toEqual([true, false]);
    expect(Notifications.requestToken).not.toHaveBeenCalled();
  });

  it("turns on once the user has granted it in the phone's settings", async () => {
    await show('denied', true);
    await returnFromSettings('granted');
    expect(isOn()).toBe(true);
    expect(chosen).toEqual([]);
  });

  it.each([
    ['granted', true, [true]],
    ['denied', false, [true, false]],
  ])("follows what was decided in the phone's settings: %s", async (decision, expected, choices) => {
    await show('denied', false);
    await pressSwitch();
    const before = appInfo.openedSettings;
    await press('Go to settings');
    expect(appInfo.openedSettings).toBe(before + 1);
    await returnFromSettings(decision);
    expect(isOn()).toBe(expected);
    expect(chosen).toEqual(choices);
  });
});
