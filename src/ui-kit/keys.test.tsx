import {fireEvent, render, screen} from '@testing-library/react';
import {Touchable} from '#/ui-kit/Touchable';

it.each([
  ['link', 'Enter', 1],
  ['link', ' ', 0],
  ['radio', ' ', 1],
  ['radio', 'Enter', 1],
  ['checkbox', ' ', 1],
  ['checkbox', 'Enter', 1],
  ['switch', ' ', 1],
  ['tab', ' ', 1],
  ['tab', 'Enter', 1],
  ['button', 'a', 0],
] as const)('%s by %s', (role, key, calls) => {
  const onPress = jest.fn();
  render(<Touchable accessibilityRole={role} nextPressDelay={0} onPress={onPress} testID="it" />);
  const it = screen.getByTestId('it');
  fireEvent.keyDown(it, {key});
  fireEvent.keyUp(it, {key});
  expect(onPress).toHaveBeenCalledTimes(calls);
});
