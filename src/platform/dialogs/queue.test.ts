import {queue} from './queue';
import type {DialogButton} from './types';

/** Acts like an Android phone: a new alert replaces the open one, and alerts opened in the background are lost. */
const createPhone = () => {
  type Shown = {title: string; buttons: DialogButton[]; onDismiss?: () => void};
  let open: Shown | undefined;
  let isAway = false;
  const end = () => {
    const ended = open;
    open = undefined;
    return ended;
  };
  const dialogs = queue((title, _, buttons = [], {onDismiss} = {}) => {
    end()?.onDismiss?.();
    if (!isAway) open = {title, buttons, onDismiss};
    return () => end()?.onDismiss?.();
  });
  return {
    dialogs,
    shown: () => open?.title,
    press: (button: string) => end()!.buttons.find(({text}) => text === button)!.onPress!(),
    leave: () => (isAway = true),
    returnToApp: () => (isAway = false),
  };
};

/** Every reading of the clock moves it on by `ms`, to simulate the time taken to read an alert. */
let now = 0;
const readFor = (ms: number) => jest.spyOn(performance, 'now').mockImplementation(() => (now += ms));

const answers: string[] = [];
const button = (text: string, style?: DialogButton['style']): DialogButton => ({
  text,
  style,
  onPress: () => answers.push(text),
});
const question = [button('Keep', 'cancel'), button('Delete')];
beforeEach(() => {
  answers.length = 0;
  readFor(1000);
});

test('each alert waits until the previous one is closed', () => {
  const {dialogs, shown, press} = createPhone();
  dialogs.alert('Not saved', undefined, [{text: 'OK', onPress: () => dialogs.alert('Try again?')}]);
  dialogs.alert('Delete it?', undefined, question);
  expect(shown()).toBe('Not saved');
  press('OK');
  expect(shown()).toBe('Delete it?');
  press('Delete');
  expect([shown(), answers]).toEqual(['Try again?', ['Delete']]);
});

test('an alert pressed before it could be read is shown again', () => {
  const {dialogs, shown, press} = createPhone();
  dialogs.alert('Not saved');
  dialogs.alert('May we report it?', undefined, question);
  press('OK');
  readFor(100);
  press('Delete');
  expect([shown(), answers]).toEqual(['May we report it?', []]);
  readFor(1000);
  press('Keep');
  expect([shown(), answers]).toEqual([undefined, ['Keep']]);
});

test('alerts that were open or came while the app was away are shown at the return, in this order', () => {
  const {dialogs, shown, press, leave, returnToApp} = createPhone();
  leave();
  dialogs.alert('Delete it?', undefined, question);
  dialogs.pause('away');
  dialogs.alert('Not sent');
  returnToApp();
  expect(shown()).toBeUndefined();
  dialogs.pause(null);
  press('Keep');
  expect([shown(), answers]).toEqual(['Not sent', ['Keep']]);
});

test('a lock cancels questions and delays messages, but shows its own questions', () => {
  const {dialogs, shown, press} = createPhone();
  dialogs.alert('Delete it?', undefined, question);
  dialogs.alert('Not saved');
  dialogs.clearForLock();
  dialogs.pause('locked');
  expect([shown(), answers]).toEqual([undefined, ['Keep']]);

  dialogs.alert('Log out?', undefined, question, {isOfLock: true});
  expect(shown()).toBe('Log out?');
  press('Keep');
  expect(shown()).toBeUndefined();
  dialogs.pause(null);
  expect(shown()).toBe('Not saved');
});

test('a question that comes with the return, such as that of a tapped message, waits behind the lock', () => {
  const {dialogs, shown, press} = createPhone();
  dialogs.alert('Delete it?', undefined, question);
  dialogs.pause('away');
  dialogs.alert('Leave the form?', undefined, question);
  dialogs.clearForLock();
  expect(answers).toEqual(['Keep']);
  dialogs.pause('locked');
  dialogs.pause(null);
  expect(shown()).toBe('Leave the form?');
  press('Delete');
  expect(answers).toEqual(['Keep', 'Delete']);
});

test('a logout closes all alerts, including those that wait', () => {
  const {dialogs, shown} = createPhone();
  const onDismiss = jest.fn();
  dialogs.alert('Not saved', undefined, undefined, {onDismiss});
  dialogs.alert('Not sent', undefined, undefined, {onDismiss});
  dialogs.dismissAll();
  expect(shown()).toBeUndefined();
  expect(onDismiss).toHaveBeenCalledTimes(2);
  dialogs.alert('Welcome');
  expect(shown()).toBe('Welcome');
});
