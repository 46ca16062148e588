import {act, fireEvent, screen} from '@testing-library/react';

import {openTestPage} from '#/core/navigation/openTestPage';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {dialogs} from '#/platform/dialogs';

import LanguageSelect from './LanguageSelect';

jest.useFakeTimers();

const Form = () => {
  useUnsavedInput();
  return null;
};

test('asks about unsaved input on another tab before the app restarts', async () => {
  const presses = ['OK', 'Cancel'];
  const alert = jest.spyOn(dialogs, 'alert').mockImplementation((_title, _message, buttons) => {
    const press = presses.shift();
    buttons!.find(({text}) => text === press)!.onPress!();
  });
  const {asked} = openTestPage({}, (componentId) => (
    <>
      <Form />
      <LanguageSelect componentId={componentId} />
    </>
  ));
  await act(async () => void fireEvent.click(screen.getByRole('radio', {name: 'Deutsche'})));
  expect(alert).toHaveBeenCalledTimes(2);
  expect(asked).toEqual([]);
});
