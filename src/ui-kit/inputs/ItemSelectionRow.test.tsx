import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';

import type {MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';

import {ItemSelectionRow} from './ItemSelectionRow';
import {RadioButtonsScreen} from './RadioButtonsScreen';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {pushScreen: jest.fn()}}));
jest.mock('#/core/navigation/hooks', () => ({useTopBar: jest.fn()}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const labels: MessageKey[] = ['common.yes', 'common.no'];

const Settings = ({onItemSelected}: {onItemSelected: (value: string, index: number) => boolean}) => {
  const [index, setIndex] = useState(0);
  return (
    <ItemSelectionRow
      componentId="settings"
      title="Report errors"
      values={['yes', 'no']}
      i18nLabels={labels}
      selectedIndex={index}
      onItemSelected={(value, chosen) => onItemSelected(value, chosen) && setIndex(chosen)}
    />
  );
};

const isChecked = (name: string) => screen.getByRole('radio', {name}).getAttribute('aria-checked') === 'true';
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', {name}));

it('moves the mark when the choice is accepted, and reports each choice once', () => {
  const onItemSelected = jest.fn().mockReturnValueOnce(false).mockReturnValue(true);
  render(<Settings onItemSelected={onItemSelected} />);
  fireEvent.click(screen.getByRole('button', {name: /Report errors/}));
  const [pageId, screenId, options] = jest.mocked(NavigationService.pushScreen).mock.calls[0];
  expect([pageId, screenId]).toEqual(['settings', 'global.RadioButtonsScreen']);
  const chooser = render(<RadioButtonsScreen componentId="chooser" {...(options!.passProps as any)} />);

  choose('Yes');
  expect(onItemSelected).not.toHaveBeenCalled();

  choose('No'); // refused
  expect([isChecked('Yes'), isChecked('No')]).toEqual([true, false]);

  jest.advanceTimersByTime(1000);
  choose('No');
  expect([isChecked('Yes'), isChecked('No')]).toEqual([false, true]);
  expect(onItemSelected.mock.calls).toEqual([
    ['no', 1],
    ['no', 1],
  ]);

  chooser.unmount();
  act(() => RadioButtonsScreen.updateSelectedIndex(0));
});
