import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {StandalonePage} from '#/testing/StandalonePage';

import {DatePickerField} from './DatePickerField';
import {DateTimePicker, type DateTimePickerProps} from './DateTimePicker.web';
import {DateTimePickerField} from './DateTimePickerField';
import {TimeRow, type TimeRowProps} from './TimeRow';
import {TitleDay} from './TitleDay';

const phoneOffset = -new Date().getTimezoneOffset() / 60;

/** Returns the rendered text for a site whose clock is this many hours ahead of the phone's (null: unknown). */
const textAt = (hours: number | null, children: ReactNode) => {
  const serverTimeZoneUTCOffset = hours === null ? undefined : String(phoneOffset + hours);
  const store = legacy_createStore(() => ({global: {serverTimeZoneUTCOffset}}));
  return render(<Provider store={store}>{children}</Provider>).container.textContent;
};

it("shows the day in the phone's time zone", () => {
  expect(textAt(-2, <TitleDay date="2024-03-05 23:30:00" />)).toBe('06Mar');
  expect(textAt(-2, <TitleDay date="2024-03-05 23:30:00" formatDateWithoutServerOffset />)).toBe('05Mar');
});

it.each<[string, number | null, TimeRowProps, string]>([
  ['an end', 2, {endDate: '2024-03-06 12:00:00', duration: 5}, '03/05/2024, 8:00 AM - 03/06/2024, 10:00 AM1.1 d'],
  ["the site's time zone unknown", null, {}, '03/05/2024, 10:00 AM'],
  ['an end equal to its start', 0, {endDate: '2024-03-05 10:00:00', duration: 90}, '03/05/2024, 10:00 AM1.5 h'],
  ['no duration', 0, {duration: '0', dateFormat: 'L'}, '03/05/2024'],
])('shows a time with %s', (_name, hours, props, text) => {
  expect(textAt(hours, <TimeRow startDate="2024-03-05 10:00:00" {...props} />)).toBe(text);
});

const fields = () => Array.from(document.querySelectorAll('input'), (input) => input.value);

it('leaves out a side of a range without a date, and shows 0 as empty', () => {
  const day = new Date(2024, 2, 5).getTime();
  const {rerender} = render(<DatePickerField startDate={day} endDate={0} startDateTitle="From" endDateTitle="To" />);
  expect(fields()).toEqual(['03/05/2024', '']);
  rerender(<DatePickerField startDate={null} endDate={day} />);
  expect(fields()).toEqual(['03/05/2024']);
});

it('offers time and clearing only where they make sense', () => {
  const date = new Date(2024, 2, 5, 14, 30);
  const presses = {onDateFieldPress: jest.fn(), onTimeFieldPress: jest.fn(), onTimeFieldClearPress: jest.fn()};
  const field = {...presses, timeFormat: '1', clearButtonFlag: true};
  const {rerender} = render(<DateTimePickerField {...field} date={date} dateFormat="yy-mm-dd" />);
  expect(fields()).toEqual(['2024-03-05', '2:30 PM']);
  expect(screen.getAllByRole('button')).toHaveLength(3);
  rerender(<DateTimePickerField {...field} date={0} showTimeField={false} disabled />);
  expect(fields()).toEqual(['']);
  expect(screen.getAllByRole<HTMLButtonElement>('button').filter(({disabled}) => !disabled)).toHaveLength(0);
});

describe('DateTimePicker in a browser', () => {
  const date = new Date(2024, 2, 5, 14, 30, 15);
  const show = (props: Partial<DateTimePickerProps>) => {
    const onConfirm = jest.fn();
    render(
      <StandalonePage>
        <DateTimePicker isVisible date={date} onConfirm={onConfirm} onCancel={jest.fn()} {...props} />
      </StandalonePage>,
    );
    return onConfirm;
  };
  const choose = (value: string) => {
    act(() => void fireEvent.change(screen.getByTestId('DateTimePicker.input'), {target: {value}}));
    fireEvent.click(screen.getByTestId('DateTimePicker.confirm'));
  };

  it.each([
    ['date', '2024-04-01', new Date(2024, 3, 1, 14, 30, 15)],
    ['time', '09:05', new Date(2024, 2, 5, 9, 5)],
    ['datetime', '2024-04-01T09:05', new Date(2024, 3, 1, 9, 5)],
  ] as const)('a new %s leaves the other parts unchanged', (mode, value, expected) => {
    const onConfirm = show({mode});
    choose(value);
    expect(onConfirm.mock.calls).toEqual([[expected]]);
  });

  it('accepts no date outside the limits, and on the first day uses the earliest time', () => {
    const minimumDate = new Date(2024, 2, 5, 16);
    const onConfirm = show({minimumDate});
    choose('2024-03-04');
    choose('');
    expect(onConfirm).not.toHaveBeenCalled();
    choose('2024-03-05');
    expect(onConfirm.mock.calls).toEqual([[minimumDate]]);
  });

  it('starts inside the limits, so that the second date of a range can be confirmed at once', () => {
    const minimumDate = new Date(2024, 2, 6, 14, 30);
    const onConfirm = show({minimumDate});
    fireEvent.click(screen.getByTestId('DateTimePicker.confirm'));
    expect(onConfirm.mock.calls).toEqual([[minimumDate]]);
  });
});
