import {act, configure, fireEvent, render, screen, waitFor, within} from '@testing-library/react-native';
import {
  Alert,
  AppState,
  BackHandler,
  DeviceEventEmitter,
  Platform,
  type AlertButton,
  type AppStateStatus,
} from 'react-native';

import {startDemoSite, type DemoSite} from '../demo-site/server';
import {PASSWORD} from '../demo-site/site/accounts';
import type {FeatureModule} from '../src/core/store/FeatureModule';

// These need a text encoding that Expo's `TextDecoder` doesn't support.
jest.mock('../demo-site/pages/qr', () => ({drawQrCode: () => '', loginCode: () => ''}));

// On the first run each package is compiled when the app imports it, which takes minutes on a busy machine.
jest.setTimeout(600_000);
configure({asyncUtilTimeout: 120_000});

const isAndroid = Platform.OS === 'android';
const PIN = '2580';

let site: DemoSite;
/** Errors that the app has logged, such as a screen that fails to render. */
const failures: unknown[][] = [];

const contactId = '4';
const lastName = () => site.site.tables.all('Contact').find(({id}) => id === contactId)?.last_name;

beforeAll(async () => {
  site = await startDemoSite({site: 'private', contacts: 20});
  for (const name of ['log', 'info', 'warn'] as const) jest.spyOn(console, name).mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation((...line) => {
    if (!String(line[0]).includes('not wrapped in act')) failures.push(line);
  });
});
afterAll(() => site.close());

const find = (testID: string) => screen.findByTestId(testID);
const press = async (testID: string) => fireEvent.press(await find(testID));
const leaves = (testID: string) => waitFor(() => expect(screen.queryAllByTestId(testID).length).toBe(0));
const type = async (testID: string, text: string) => fireEvent.changeText(await find(testID), text);
/** Presses a button of the phone's alert. */
const answer = async (ask: jest.SpyInstance, name: string) => {
  await waitFor(() => expect(ask).toHaveBeenCalled());
  const buttons = ask.mock.lastCall[2] as AlertButton[];
  ask.mockClear();
  await act(() => new Promise((resolve) => setTimeout(resolve, 500))); // Alerts pressed sooner are shown again.
  act(() => buttons.find(({text}) => text === name)!.onPress!());
};

/** The native screen that lies on top of the visible stack. */
const topScreen = () => screen.root.findAll(({type}) => String(type) === 'RNSScreen').at(-1)!;

/** Presses Android's Back key. Returns false if that leaves the app. */
const pressBackKey = () => {
  const leave = jest.spyOn(BackHandler, 'exitApp').mockClear();
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  return leave.mock.calls.length === 0;
};

const setAppState = (state: AppStateStatus) =>
  act(() => {
    const calls = jest.mocked(AppState.addEventListener).mock.calls;
    calls.filter(([event]) => event === 'change').forEach(([, listener]) => listener(state as never));
  });

const leaveFor = async (time: number) => {
  setAppState('background');
  // The app reads the time of leaving from native code, which takes a moment.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  const now = performance.now();
  jest.spyOn(performance, 'now').mockImplementation(() => now + time);
  setAppState('active');
};

const enterPin = async () => {
  const pad = within(await find('PinCodeScreen'));
  for (const digit of PIN) fireEvent.press(await pad.findByRole('button', {name: digit}));
};

test(`on ${Platform.OS}, the app works from the first start to the PIN after a time in the background`, async () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
  const {secureStorage} = await import('../src/platform/secureStorage');
  // iPhones keep the PIN when the app is deleted. Once installed again, the app must not require it.
  if (!isAndroid) await secureStorage.setItem('pinCode', 'hash of a forgotten PIN');
  const {App} = await import('../src/shell/start/App');
  render(<App />);

  await press('auth.tooltip.skipButton');
  await type('auth.websiteUrlInputFirst', site.url);
  await press('auth.buttonConfirmWebsite');
  await type('auth.fieldLabels.login', 'staff');
  await type('auth.fieldLabels.password', PASSWORD);
  fireEvent(await find('auth.fieldLabels.password'), 'submitEditing');
  await answer(ask, 'Yes');
  await enterPin();
  await screen.findByText('2 - Confirm your PIN Code');
  await enterPin();

  await press('tab-fernhop.contacts.Contacts');
  await press(`ContactRow.${contactId}`);
  if (!isAndroid) {
    // While a sheet is open, the swipe back must not close the page below it.
    expect(topScreen().props.gestureEnabled).toBe(true);
    await press('HeaderButtonsRow.more');
    expect(topScreen().props.gestureEnabled).toBe(false);
    // The backdrop is hidden from screen readers.
    fireEvent.press(screen.getByTestId('Sheet.backdrop', {includeHiddenElements: true}));
    expect(topScreen().props.gestureEnabled).toBe(true);
  }
  await press('ProfileHeader.editButton');
  await type('edit.userProfile.lastName', 'Thingumbob');
  if (isAndroid) {
    expect(pressBackKey()).toBe(true);
    await answer(ask, 'Cancel');
  }
  const onDismissed = topScreen().props.onDismissed;
  await press('saveButton');
  await leaves('BaseEditScreen');
  expect(lastName()).toBe('Thingumbob');
  // iOS also reports pages that the app itself has closed.
  act(() => void onDismissed());
  await find('page-fernhop.contacts.UserProfile');

  const openMenu = () => fireEvent.press(screen.getAllByLabelText('Menu')[0]);
  if (isAndroid) {
    openMenu();
    // Closes the side menu, then the profile, then leaves the app.
    expect([pressBackKey(), pressBackKey(), pressBackKey()]).toEqual([true, true, false]);
  }
  openMenu();
  await press('MoreScreen.settings');
  await find('page-fernhop.more.SettingsScreen');

  const {dialogs} = await import('../src/platform/dialogs');
  const decide = jest.fn();
  dialogs.alert('Delete it?', undefined, [
    {text: 'Cancel', style: 'cancel', onPress: () => decide('keep')},
    {text: 'Delete', onPress: () => decide('delete')},
  ]);
  await leaveFor(61_000);
  await find('PinCodeScreen');
  // Otherwise the system would show the question above the PIN, where a stranger could answer it.
  expect(globalThis.expo.modules.OpenAlert.close).toHaveBeenCalledTimes(1);
  expect(decide.mock.calls).toEqual([['keep']]);
  if (isAndroid) expect(pressBackKey()).toBe(true);
  await enterPin();
  await leaves('PinCodeScreen');
  expect(failures).toEqual([]);
});

test(`on ${Platform.OS}, the code of every screen can be loaded`, async () => {
  const {featureModules, globalModule} = await import('../src/modules');
  const modules: FeatureModule[] = [globalModule, ...featureModules];
  const screens = modules.flatMap(({key, screens = {}}) =>
    Object.entries(screens).map(([name, {load}]) => ({name: `${key}.${name}`, load})),
  );
  const broken: string[] = [];
  for (const {name, load} of screens) {
    await load().then(
      (code) => typeof code.default === 'function' || broken.push(name),
      (error: unknown) => broken.push(`${name}: ${String(error)}`),
    );
  }
  expect(broken).toEqual([]);
});
