import {act, fireEvent, render, screen, waitFor, within} from '@testing-library/react-native';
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

// They need an encoding that Expo's text decoder doesn't know.
jest.mock('../demo-site/pages/qr', () => ({drawQrCode: () => '', loginCode: () => ''}));

// A first run compiles every package at the moment the app asks for it, which takes minutes on a busy machine.
jest.setTimeout(600_000);

const isAndroid = Platform.OS === 'android';
const PIN = '2580';
const TIME_TO_LOAD = {timeout: 120_000};

let site: DemoSite;
/** What the app reports as an error, such as a screen that can't be drawn. */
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

const find = (testID: string) => screen.findByTestId(testID, {}, TIME_TO_LOAD);
const press = async (testID: string) => fireEvent.press(await find(testID));
const leaves = (testID: string) => waitFor(() => expect(screen.queryAllByTestId(testID).length).toBe(0), TIME_TO_LOAD);
const type = async (testID: string, text: string) => fireEvent.changeText(await find(testID), text);
/** Answers the question that the phone shows. */
const answer = async (ask: jest.SpyInstance, name: string) => {
  await waitFor(() => expect(ask).toHaveBeenCalled(), TIME_TO_LOAD);
  const buttons = ask.mock.lastCall[2] as AlertButton[];
  ask.mockClear();
  await act(() => new Promise((end) => setTimeout(end, 500))); // As long as it takes to read it.
  act(() => buttons.find(({text}) => text === name)!.onPress!());
};

/** The native screen that lies on top of the visible stack. */
const topScreen = () => screen.root.findAll(({type}) => String(type) === 'RNSScreen').at(-1)!;

/** False when the app itself is left. */
const pressBackKey = () => {
  const leave = jest.spyOn(BackHandler, 'exitApp').mockClear();
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  return leave.mock.calls.length === 0;
};

const tellAppState = (state: AppStateStatus) =>
  act(() => {
    const calls = jest.mocked(AppState.addEventListener).mock.calls;
    calls.filter(([event]) => event === 'change').forEach(([, listener]) => listener(state as never));
  });

const leaveFor = async (time: number) => {
  tellAppState('background');
  // The time of leaving is asked of the phone.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 100)));
  const now = performance.now();
  jest.spyOn(performance, 'now').mockImplementation(() => now + time);
  tellAppState('active');
};

const enterPin = async () => {
  const pad = within(await find('PinCodeScreen'));
  for (const digit of PIN) fireEvent.press(await pad.findByRole('button', {name: digit}));
};

test(`on ${Platform.OS}, from the first start to the PIN after a trip to the background`, async () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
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
    // The swipe back must not take the page from under an open sheet.
    expect(topScreen().props.gestureEnabled).toBe(true);
    await press('HeaderButtonsRow.more');
    expect(topScreen().props.gestureEnabled).toBe(false);
    // Behind the sheet, for screen readers.
    fireEvent.press(screen.getByTestId('Sheet.backdrop', {includeHiddenElements: true}));
    expect(topScreen().props.gestureEnabled).toBe(true);
  }
  await press('ProfileHeader.editButton');
  await type('edit.userProfile.lastName', 'Thingumbob');
  if (isAndroid) {
    expect(pressBackKey()).toBe(true);
    await answer(ask, 'Cancel');
  }
  const tellDismissal = topScreen().props.onDismissed;
  await press('saveButton');
  await leaves('BaseEditScreen');
  expect(lastName()).toBe('Thingumbob');
  // An iPhone also tells of pages that the app itself has taken away.
  act(() => tellDismissal());
  await find('page-fernhop.contacts.UserProfile');

  const openMenu = () => fireEvent.press(screen.getAllByLabelText('Menu')[0]);
  if (isAndroid) {
    openMenu();
    // The side menu, the profile, then out of the app.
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
  // The phone would leave the question above the PIN, where a stranger could answer it.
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
