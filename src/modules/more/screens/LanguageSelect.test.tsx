import {act, cleanup, fireEvent, screen} from '@testing-library/react';

import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {dialogs} from '#/platform/dialogs';
import {locale} from '#/platform/locale';
import {openTestPage} from '#/testing/openTestPage';

import LanguageSelect from './LanguageSelect';

jest.useFakeTimers();

const Form = () => {
  useUnsavedInput();
  return null;
};

/** Answers dialogs by pressing these buttons in turn. */
const answer = (...presses: string[]) =>
  jest.spyOn(dialogs, 'alert').mockImplementation((_title, _message, buttons) => {
    const press = presses.shift();
    buttons!.find(({text}) => text === press)!.onPress!();
  });

const chooseGerman = () => act(async () => void fireEvent.click(screen.getByRole('radio', {name: 'Deutsche'})));

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test('keeps the language when the new one cannot be saved', async () => {
  const alert = answer('OK', 'OK');
  jest.spyOn(locale, 'setStoredLanguageCode').mockImplementation(() => {
    throw new Error('The storage is full');
  });
  const {pageActions} = openTestPage({}, (componentId) => <LanguageSelect componentId={componentId} />);
  await chooseGerman();
  expect(alert.mock.lastCall![1]).toBe('The language could not be saved.');
  expect(pageActions).toEqual([]);
});

test('asks about unsaved input on another tab before the app restarts', async () => {
  const alert = answer('OK', 'Cancel');
  const {pageActions} = openTestPage({}, (componentId) => (
    <>
      <Form />
      <LanguageSelect componentId={componentId} />
    </>
  ));
  await chooseGerman();
  expect(alert).toHaveBeenCalledTimes(2);
  expect(pageActions).toEqual([]);
});
