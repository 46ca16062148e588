import {holding} from './holding';
import type {DialogButton} from './types';

/** A phone's screen with its alerts; one that can't take them away itself leaves them there. */
const createScreen = (canClose = true) => {
  let open: {title: string; buttons: DialogButton[]}[] = [];
  const dialogs = holding((title, _, buttons = []) => {
    const alert = {title, buttons};
    open.push(alert);
    return () => {
      if (canClose) open = open.filter((each) => each !== alert);
    };
  });
  const press = (title: string, button: string) => {
    const alert = open.find((each) => each.title === title)!;
    open = open.filter((each) => each !== alert);
    alert.buttons.find(({text}) => text === button)!.onPress!();
  };
  return {dialogs, press, titles: () => open.map(({title}) => title)};
};

test.each([true, false])('a lock cancels questions and keeps messages (alerts can be closed: %s)', (canClose) => {
  const {dialogs, press, titles} = createScreen(canClose);
  const [keep, remove, read] = [jest.fn(), jest.fn(), jest.fn()];
  dialogs.alert('Delete it?', undefined, [
    {text: 'Cancel', style: 'cancel', onPress: keep},
    {text: 'Delete', onPress: remove},
  ]);
  dialogs.alert('Not saved', 'The site refused it.', [{text: 'OK', onPress: read}]);
  dialogs.clearForLock();
  dialogs.hold(true);
  expect(keep).toHaveBeenCalledTimes(1);
  if (canClose) expect(titles()).toEqual([]);
  else ['Delete', 'OK'].forEach((button, i) => press(['Delete it?', 'Not saved'][i], button));

  dialogs.alert('Not sent');
  dialogs.alert('Log out?', undefined, [{text: 'OK'}], {isOfLock: true});
  expect(titles()).toEqual(['Log out?']);
  press('Log out?', 'OK');

  expect(read).not.toHaveBeenCalled();
  dialogs.hold(false);
  expect(titles()).toEqual(['Not saved', 'Not sent']);
  press('Not saved', 'OK');
  expect(read).toHaveBeenCalledTimes(1);
  expect([keep, remove].map((each) => each.mock.calls.length)).toEqual([1, 0]);
});

test('a logout takes everything away, also what waits', () => {
  const {dialogs, titles} = createScreen();
  const dismissed = jest.fn();
  dialogs.alert('Not saved', undefined, undefined, {onDismiss: dismissed});
  dialogs.hold(true);
  dialogs.alert('Not sent', undefined, undefined, {onDismiss: dismissed});
  dialogs.dismissAll();
  dialogs.hold(false);
  expect(titles()).toEqual([]);
  expect(dismissed).toHaveBeenCalledTimes(2);
});
