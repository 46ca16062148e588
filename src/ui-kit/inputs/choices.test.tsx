import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';

import {openTestPage} from '#/testing/openTestPage';
import {TabView} from '#/ui-kit/tabs/TabView';

import {OptionPicker} from './OptionPicker';
import {RangeSlider} from './RangeSlider';
import {SelectField} from './SelectField';

it('returns the value as the option has it, and none that was already selected', () => {
  const onValueChange = jest.fn();
  const options = [
    {label: 'Select type...', value: ''},
    {label: 'Meeting', value: 1},
    {label: 'Call', value: 2},
  ];
  render(<SelectField renderOptions={options} selectedValue="2" onValueChange={onValueChange} />);
  const picker = screen.getByRole<HTMLSelectElement>('combobox');
  expect(picker.selectedOptions[0].textContent).toBe('Call');
  fireEvent.change(picker, {target: {value: '2'}});
  fireEvent.change(picker, {target: {value: '1'}});
  expect(onValueChange.mock.calls).toEqual([[1, 1]]);
});

it('closes an open drop-down when something covers its page, such as the PIN', () => {
  jest.useFakeTimers();
  const {covered} = openTestPage({}, () => <OptionPicker options={[]} />);
  const picker = screen.getByRole('combobox');
  covered(() => expect(picker.isConnected).toBe(true));
  fireEvent.focus(picker);
  covered(() => expect(picker.isConnected).toBe(false));
  jest.useRealTimers();
});

it('keeps the tabs that it was first given', () => {
  const onTabSelect = jest.fn();
  const tabs = (selectedIndex: number, titles: string[]) => (
    <TabView titles={titles} selectedIndex={selectedIndex} screens={[null, null]} onTabSelect={onTabSelect} />
  );
  const {rerender} = render(tabs(1, ['New', 'Completed']));
  rerender(tabs(0, ['Other', 'Titles']));
  const selected = () => screen.getAllByRole('tab').find((tab) => tab.getAttribute('aria-selected') === 'true');
  expect(selected()?.textContent).toBe('Completed');
  fireEvent.click(screen.getByRole('tab', {name: 'New'}));
  expect(selected()?.textContent).toBe('New');
  expect(onTabSelect.mock.calls).toEqual([[0]]);
});

it('handles presses that come faster than it renders', () => {
  render(<TabView titles={['Contacts', 'Cases']} screens={[null, null]} />);
  act(() => {
    fireEvent.click(screen.getByRole('tab', {name: 'Cases'}));
    fireEvent.click(screen.getByRole('tab', {name: 'Contacts'}));
  });
  screen.getByRole('tab', {name: 'Contacts', selected: true});
});

it('moves a thumb by the keyboard, no further than the other one', () => {
  const onValueChanged = jest.fn();
  const Amounts = () => {
    const [{low, high}, setRange] = useState({low: 0, high: 20});
    const change = (nextLow: number, nextHigh: number, byUser: boolean) => {
      onValueChanged(nextLow, nextHigh, byUser);
      setRange({low: nextLow, high: nextHigh});
    };
    return <RangeSlider low={low} high={high} max={100} step={10} onValueChanged={change} />;
  };
  render(<Amounts />);
  const [low] = screen.getAllByRole('slider');
  const press = (key: string) => act(() => void fireEvent.keyDown(low, {key}));
  ['ArrowLeft', 'ArrowRight', 'ArrowRight', 'ArrowRight'].forEach(press);
  expect(low.getAttribute('aria-valuenow')).toBe('20');
  expect(onValueChanged.mock.calls).toEqual([
    [0, 20, true],
    [10, 20, true],
    [20, 20, true],
  ]);
});
