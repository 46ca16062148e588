import {fireEvent, render, screen} from '@testing-library/react';
import {TextInput} from 'react-native';

import {keyboard} from '#/platform/keyboard';
import {FullScreenActivityIndicator} from '#/ui-kit/status/FullScreenActivityIndicator';

import {Touchable} from './Touchable';

it.each([
  ['link', 'Enter', 1],
  ['link', ' ', 0],
  ['checkbox', ' ', 1],
  ['checkbox', 'Enter', 1], // Handled by React Native itself, so it must not be handled twice.
  ['checkbox', 'a', 0],
] as const)('presses a %s by the key "%s" %i times', (role, key, presses) => {
  const onPress = jest.fn();
  render(<Touchable accessibilityRole={role} nextPressDelay={0} onPress={onPress} />);
  const element = screen.getByRole(role);
  const scrolls = fireEvent.keyDown(element, {key});
  fireEvent.keyUp(element, {key});
  expect(onPress).toHaveBeenCalledTimes(presses);
  if (role === 'checkbox' && key === ' ') expect(scrolls).toBe(false);
});

it('returns the focus to the field from which a form was sent, once the site has refused it', () => {
  const Form = ({isBusy}: {isBusy: boolean}) => (
    <>
      <TextInput aria-label="Name" />
      <FullScreenActivityIndicator active={isBusy} />
    </>
  );
  const {rerender} = render(<Form isBusy={false} />);
  screen.getByRole('textbox').focus();
  keyboard.dismiss();
  rerender(<Form isBusy />);
  expect(document.activeElement).toBe(document.body);
  screen.getByRole('progressbar', {name: 'Please wait'});
  rerender(<Form isBusy={false} />);
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});
