import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';

import {TextInput, type InputHandle} from './TextInput';

const field = () => screen.getByRole<HTMLInputElement>('textbox', {name: 'Name'});

it('shows the typed text until the parent passes another value', () => {
  const onChangeText = jest.fn();
  const {rerender} = render(<TextInput label="Name" value="Ada" onChangeText={onChangeText} />);
  fireEvent.change(field(), {target: {value: 'Adam'}});
  expect(onChangeText).toHaveBeenCalledWith('Adam');
  expect(field().value).toBe('Adam');
  rerender(<TextInput label="Name" value="" />);
  expect(field().value).toBe('');
});

it('lets its parent set the focus and access the input element while it is mounted', () => {
  const handle = createRef<InputHandle>();
  const {unmount} = render(<TextInput label="Name" inputRef={handle} />);
  act(() => handle.current?.focus());
  expect(document.activeElement).toBe(field());
  const {input} = handle.current!;
  expect(input.current).toBe(field());
  unmount();
  expect(input.current).toBeNull();
});

it.each([
  [true, 'true'],
  ['Too short', 'true'],
  ['', null],
  [undefined, null],
])('with the error %p it is marked: %s', (error, invalid) => {
  render(<TextInput label="Name" error={error} />);
  expect(field().getAttribute('aria-invalid')).toBe(invalid);
});

it('with several lines, it grows and shrinks with its text in browsers without `field-sizing`', () => {
  // The height of an element's content, or its own one if that is more, as in browsers.
  const scrollHeight = jest.spyOn(HTMLElement.prototype, 'scrollHeight', 'get').mockImplementation(function (
    this: HTMLElement,
  ) {
    return Math.max(20 * field().value.split('\n').length, parseFloat(this.style.height) || 0);
  });
  render(<TextInput label="Name" multiline value={'Ada\nof\nLovelace'} />);
  expect(field().style.height).toBe('60px');
  fireEvent.change(field(), {target: {value: 'Ada'}});
  expect(field().style.height).toBe('20px');
  scrollHeight.mockRestore();
});
