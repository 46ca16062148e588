import {fireEvent, render, screen} from '@testing-library/react';

import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import {Button} from '#/ui-kit/buttons/Button';

import {Touchable} from './Touchable';
import {withOnPressWithId} from './withOnPressWithId';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each call presses at another place, as the tests follow each other as quickly as the taps of a double tap. */
let clientX = 0;
const pressAfter = (...pauses: number[]) => {
  clientX += 100;
  pauses.forEach((pause) => {
    jest.advanceTimersByTime(pause);
    fireEvent.click(screen.getByRole('button'), {detail: 1, clientX});
  });
};

it.each([
  ['a second press within half a second is dropped', {}, [0, 300], 1],
  ["a dropped press doesn't extend the delay", {}, [0, 300, 300], 2],
  ['the delay can be set', {nextPressDelay: 1000}, [0, 600], 1],
  ['a delay of 0 lets every press through', {nextPressDelay: 0}, [0, 1], 2],
  ['a delay of null lets every press through', {nextPressDelay: null}, [0, 1], 2],
])('%s', (_, props, pauses, calls) => {
  const onPress = jest.fn();
  render(<Touchable {...props} onPress={onPress} />);
  pressAfter(...pauses);
  expect(onPress.mock.calls).toEqual(Array(calls).fill([]));
});

it('ignores the second tap of a double tap if it hits something else, from the start of the app', () => {
  const onPress = jest.fn();
  render([1, 2].map((id) => <Touchable key={id} onPress={() => onPress(id)} />));
  screen.getAllByRole('button').forEach((button) => fireEvent.click(button, {detail: 1}));
  expect(onPress.mock.calls).toEqual([[1]]);
});

it('is no link without a press handler, but keeps its label', () => {
  render(<Touchable accessibilityRole="link" accessibilityLabel="Total: 5" />);
  expect(screen.queryByRole('link')).toBeNull();
  fireEvent.click(screen.getByRole('group', {name: 'Total: 5'}));
});

it('ignores presses on a disabled button, but none on an outlined one', () => {
  const onPress = jest.fn();
  const {unmount} = render(<Button disabled title="Save" onPress={onPress} />);
  pressAfter(0);
  expect(onPress).not.toHaveBeenCalled();
  unmount();

  render(<BorderButton title="Retry" onPress={onPress} />);
  pressAfter(0, 1);
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('passes the id of the pressed item', () => {
  const Inner = jest.fn(({onPress}: {onPress?: () => void}) => <Touchable onPress={onPress} />);
  const WithId = withOnPressWithId(Inner);
  const onPress = jest.fn();
  render(<WithId id={7} onPress={onPress} />);
  pressAfter(0);
  expect(onPress).toHaveBeenCalledWith(7);
  expect(Inner.mock.calls[0][0]).not.toHaveProperty('id');
});
