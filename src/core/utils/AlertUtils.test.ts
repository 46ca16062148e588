import {dialogs} from '#/platform/dialogs';
import type {Dialogs} from '#/platform/dialogs/types';

import {AlertUtils} from './AlertUtils';

jest.mock('#/platform/dialogs', () => ({dialogs: {alert: jest.fn()}}));

const alert = jest.mocked(dialogs.alert as Dialogs['alert']);
const shown = () => {
  const [title, message, buttons = [], options] = alert.mock.lastCall!;
  return {title, message, buttons, options};
};

test('a question is answered by its buttons', async () => {
  const pressed: string[] = [];
  const ask = () =>
    AlertUtils.alertQuestionAsync('Log out?', 'You can come back.', {
      yes: 'Log out',
      onPressFuncNo: () => pressed.push('no'),
      onPressFuncYes: () => pressed.push('yes'),
      yesDestructive: true,
      cancelable: true,
    });
  const answers = [0, 1].map((button) => {
    const answer = ask();
    shown().buttons[button].onPress?.();
    return answer;
  });
  expect(await Promise.all(answers)).toEqual([false, true]);
  expect(pressed).toEqual(['no', 'yes']);
  expect(shown()).toMatchObject({title: 'Log out?', message: 'You can come back.', options: {cancelable: true}});
  expect(shown().buttons).toMatchObject([{text: 'No'}, {text: 'Log out', style: 'destructive'}]);
});

test('a dismissed dialog keeps no worker waiting', async () => {
  const question = AlertUtils.alertQuestionAsync('Sure?', '', {yesDestructive: true, yesDefault: true});
  expect(shown().buttons[1].style).toBe('default');
  shown().options?.onDismiss?.();
  const note = AlertUtils.alertNoteAsync('Saved');
  expect(shown().buttons).toMatchObject([{text: 'OK'}]);
  shown().options?.onDismiss?.();
  expect(await Promise.all([question, note])).toEqual([undefined, false]);
});
