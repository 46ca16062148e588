import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';

import {speech} from '#/platform/speech';

import {InlineNotifications, type InlineNotificationsHandle} from './InlineNotifications';

const said = jest.spyOn(speech, 'say').mockReturnValue();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = () => {
  const notices = createRef<InlineNotificationsHandle>();
  const {unmount} = render(<InlineNotifications ref={notices} />);
  const show: InlineNotificationsHandle['showNotification'] = (...notice) =>
    act(() => notices.current?.showNotification(...notice));
  return {show, unmount};
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const shown = () => screen.queryAllByTestId('notice').map(({textContent}) => textContent);

it('lists notices oldest first, each for seven seconds', () => {
  const {show} = open();
  show('success', 'one');
  show('error', () => (
    <>
      one <b>more</b>
    </>
  )); // within the same millisecond
  wait(1000);
  show('error', 'two');
  expect(shown()).toEqual(['one', 'one more', 'two']);
  expect(said.mock.calls.flat()).toEqual(['one', 'one more', 'two']);
  wait(6000);
  expect(shown()).toEqual(['two']);
  wait(1000);
  expect(shown()).toEqual([]);
});

it('undoes once by Cancel and closes only that notice', () => {
  const {show} = open();
  const undo = jest.fn();
  show('success', 'checked in', undo);
  show('error', 'other');
  fireEvent.click(screen.getByRole('button', {name: 'Cancel'}));
  expect(shown()).toEqual(['other']);
  fireEvent.click(screen.getByRole('button', {name: 'Close'}));
  expect(shown()).toEqual([]);
  wait(7000);
  expect(undo).toHaveBeenCalledTimes(1);
});

it('leaves no timers running when the screen closes', () => {
  const {show, unmount} = open();
  show('success', 'one');
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
