import {fireEvent, render, screen} from '@testing-library/react';

import {StartTooltip, type TooltipStepName} from './StartTooltip';

const data = {
  first: {title: 'Address', img: 'start-tooltip-1'},
  second: {subtitle: 'Scan'},
  last: {subtitle: 'Demo', img: 'start-tooltip-3'},
};

const open = (tooltipStep: TooltipStepName, showStart = false) => {
  const onPress = jest.fn();
  const skipFunc = jest.fn();
  render(<StartTooltip {...{data, tooltipStep, showStart, onPress, skipFunc}} testID="card" />);
  return {onPress, skipFunc};
};

it('can be skipped without moving on', () => {
  const {onPress, skipFunc} = open('first');
  fireEvent.click(screen.getByRole('button', {name: 'Skip'}));
  expect(skipFunc).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});

it('moves on once by its button, and by a tap on the card', () => {
  const {onPress} = open('second');
  fireEvent.click(screen.getByTestId('auth.tooltip.nextButton'));
  expect(onPress).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByTestId('card'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('is itself a button in a last step that has none', () => {
  const {onPress} = open('last');
  fireEvent.click(screen.getByRole('button', {name: /Demo/}));
  expect(onPress).toHaveBeenCalledTimes(1);
});
