import {engine} from '#/core/navigation/engine';
import {withLock} from '#/core/navigation/layout';
import {NavigationService} from '#/core/navigation/NavigationService';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {NativeUtils} from '#/core/utils/NativeUtils';
import auth from '#/modules/auth';
import globalModule, {Actions as GlobalActions} from '#/modules/global';
import memberships from '#/modules/memberships';
import {secureStorage} from '#/platform/secureStorage';
import {storage} from '#/platform/storage';
import {startTestStore} from '#/testing/startTestStore';

import {PIN_LOCK_MS, PinStore} from './PinStore';

import pinCode, {Actions} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({
  NavigationService: {currentRootScreen: 'QUIL_MAIN_TABS', showModal: jest.fn(), dismissModal: jest.fn()},
}));

const showModal = jest.mocked(NavigationService.showModal);
const pause = () => new Promise((resolve) => setTimeout(resolve, 20));
const opened = (status: string) => [['pinCode.PinCode', {passProps: {status}}]];

let sinceBoot = 86_400_000;

const start = async ({
  userId = '7',
  record = {usePinCode: 'yes'},
}: {userId?: string | number; record?: unknown} = {}) => {
  const stored = {'auth-data': {userId, domain: '', cookies: []}, 'pin-code-data': record};
  const app = await startTestStore({modules: [globalModule, auth, memberships, pinCode], stored});
  const launch = async () => {
    app.dispatch({type: GlobalActionTypes.ON_APP_FG, appLaunch: true} as {type: string});
    await pause();
  };
  const returnToApp = async () => {
    app.dispatch({type: GlobalActionTypes.ON_APP_RETURNED});
    await pause();
  };
  const leaveFor = async (time: number) => {
    app.dispatch({type: GlobalActionTypes.ON_APP_LEFT});
    await pause();
    sinceBoot += time;
    await returnToApp();
  };
  return {...app, launch, returnToApp, leaveFor};
};

beforeEach(async () => {
  jest.restoreAllMocks();
  showModal.mockReset();
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.spyOn(NativeUtils, 'getMillisecondsSinceBoot').mockImplementation(async () => sinceBoot);
  await PinStore.setUserPinCode('1234');
});

test("the PIN is required after a minute away, and when a browser's clock was set back", async () => {
  const {leaveFor} = await start();
  await leaveFor(59_999);
  expect(showModal).not.toHaveBeenCalled();
  await leaveFor(60_000);
  expect(showModal.mock.calls).toEqual(opened('enter'));
  await leaveFor(-3_600_000);
  expect(showModal).toHaveBeenCalledTimes(2);
});

test('the app counts as unchecked until the PIN pad is open', async () => {
  const {leaveFor, getState} = await start();
  const isUnchecked = () => getState().pinCode.isReturnUnchecked;
  const seen: boolean[] = [];
  showModal.mockImplementation(async () => void seen.push(isUnchecked()));
  await leaveFor(60_000);
  await leaveFor(1);
  expect([...seen, isUnchecked()]).toEqual([true, false]);
});

test('a PIN set in another browser window is required, but not one that was turned off there', async () => {
  await PinStore.deleteUserPinCode();
  const {leaveFor, entries, getState} = await start({record: {usePinCode: 'no'}});
  await PinStore.setUserPinCode('1234');
  entries.set('pin-code-data', {usePinCode: 'yes'});
  await leaveFor(60_000);
  await PinStore.deleteUserPinCode();
  entries.set('pin-code-data', {usePinCode: 'no'});
  await leaveFor(60_000);
  expect(showModal.mock.calls).toEqual(opened('enter'));
  expect(getState().pinCode.usePinCode).toBe('no');
});

test('a launch requires the PIN before anything else is shown, unless nobody is logged in', async () => {
  const {dispatch} = await start();
  dispatch({type: GlobalActionTypes.ON_APP_FG, appLaunch: true} as {type: string});
  expect(showModal.mock.calls).toEqual(opened('enter'));

  showModal.mockClear();
  const loggedOut = await start({userId: 0});
  await loggedOut.launch();
  expect(showModal).not.toHaveBeenCalled();
});

test('a damaged record does not open the lock', async () => {
  const {launch} = await start({record: 'damaged'});
  await launch();
  expect(showModal.mock.calls).toEqual(opened('enter'));
});

test('a phone that fails to answer does not open the lock', async () => {
  jest.spyOn(secureStorage, 'getItem').mockRejectedValue(new Error('Keystore is locked'));
  const {returnToApp} = await start();
  jest.mocked(NativeUtils.getMillisecondsSinceBoot).mockRejectedValue(new Error('No clock'));
  await returnToApp();
  expect(showModal.mock.calls).toEqual(opened('enter'));
});

test("leaving again while the time away is being measured doesn't open the lock", async () => {
  const {dispatch} = await start();
  dispatch({type: GlobalActionTypes.ON_APP_LEFT});
  await pause();
  sinceBoot += 60_000;
  const isBack = {type: GlobalActionTypes.ON_APP_RETURNED};
  [isBack, {type: GlobalActionTypes.ON_APP_LEFT}, isBack].forEach(dispatch);
  await pause();
  expect(showModal).toHaveBeenCalled();
});

test('a user whose PIN the phone has lost chooses a new one', async () => {
  const {leaveFor} = await start();
  await PinStore.deleteUserPinCode();
  await leaveFor(60_000);
  expect(showModal.mock.calls).toEqual(opened('choose'));

  showModal.mockClear();
  const {launch} = await start();
  await launch();
  expect(showModal.mock.calls).toEqual(opened('choose'));
});

test('a user whose choice was stored by an earlier version of the app chooses a new one, too', async () => {
  await PinStore.deleteUserPinCode();
  const {dispatch, launch} = await start({record: null});
  dispatch(GlobalActions.setKeyValue({key: 'usePinCode', value: 'yes'} as never));
  await launch();
  expect(showModal.mock.calls).toEqual(opened('choose'));
});

test("a logout while the time away is being measured removes the PIN, and the pad doesn't open", async () => {
  const {dispatch, until, entries, getState} = await start();
  sinceBoot += 60_000;
  dispatch({type: GlobalActionTypes.ON_APP_RETURNED});
  dispatch({type: GlobalActionTypes.RESET});
  await until(() => !entries.has('pin-code-data'));
  await pause();
  expect(showModal).not.toHaveBeenCalled();
  expect(await PinStore.hasUserSetPinCode()).toBe(false);
  expect(getState().pinCode.usePinCode).toBe('ask');
});

test('a logout closes an open pad', async () => {
  const {dispatch} = await start();
  await engine.change((layout) => withLock(layout, 'pad'));
  dispatch({type: GlobalActionTypes.RESET});
  expect(NavigationService.dismissModal).toHaveBeenCalledWith('pad');
});

test('turning the lock off in the settings removes the PIN, and turning it on needs a new one', async () => {
  const {dispatch, until, getState, entries} = await start();
  dispatch(Actions.toggleUsePinCode('no'));
  await until(() => entries.get('pin-code-data').usePinCode === 'no');
  expect(await PinStore.hasUserSetPinCode()).toBe(false);

  dispatch(Actions.toggleUsePinCode('yes'));
  expect(showModal.mock.calls).toEqual(opened('choose'));
  expect(getState().pinCode.usePinCode).toBe('no');
});

test('the third wrong entry locks the pad for five minutes, in spite of clock changes and restarts', async () => {
  const setClock = (hours: number) => jest.spyOn(Date, 'now').mockReturnValue(new Date().getTime() + hours * 3_600_000);
  await PinStore.resetPinCodeInternalStates();
  sinceBoot = 86_400_000;
  for (const pin of ['1111', '2222']) expect(await PinStore.isUserPinCode(pin)).toBe(false);
  expect(await PinStore.getLockLeft()).toBe(0);
  await PinStore.isUserPinCode('3333');
  sinceBoot += 60_000;
  for (const hours of [-1, 1]) {
    setClock(hours);
    expect(await PinStore.getLockLeft()).toBe(PIN_LOCK_MS - 60_000);
  }
  sinceBoot = 10_000;
  expect(await PinStore.getLockLeft()).toBe(PIN_LOCK_MS - 10_000);
  expect(await PinStore.isUserPinCode('1234')).toBe(false);
  sinceBoot += PIN_LOCK_MS;
  expect(await PinStore.isUserPinCode('1234')).toBe(true);
});

test('in a browser, which has no other clock, setting it back starts the five minutes again', async () => {
  await PinStore.resetPinCodeInternalStates();
  jest.mocked(NativeUtils.getMillisecondsSinceBoot).mockImplementation(async () => Date.now());
  for (const pin of ['1111', '2222', '3333']) await PinStore.isUserPinCode(pin);
  const anHourAgo = Date.now() - 3_600_000;
  jest.useFakeTimers({now: anHourAgo, doNotFake: ['setTimeout', 'setImmediate', 'nextTick']});
  expect(await PinStore.getLockLeft()).toBe(PIN_LOCK_MS);
  jest.setSystemTime(anHourAgo + PIN_LOCK_MS);
  expect(await PinStore.getLockLeft()).toBe(0);
  jest.useRealTimers();
});

test("an entry fails if it can't be counted because the storage is full", async () => {
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('disk full'));
  await expect(PinStore.isUserPinCode('1234')).rejects.toThrow('disk full');
});
