import {act, fireEvent, render, screen} from '@testing-library/react';

import {Poll} from './Poll';
import type {PollQuestion} from './types';

const question = (name: string, html_type: string): PollQuestion => ({field_id: name, name, title: name, html_type});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('moves the focus to each new question, unless the user is typing', () => {
  const poll = [question('Why', 'Radio'), question('Where', 'Text'), question('When', 'Text')];
  render(<Poll componentId="poll" pollId={1} poll={poll} submitPoll={() => {}} />);
  const goOn = () => {
    jest.advanceTimersByTime(1000); // Quicker presses are ignored.
    fireEvent.click(screen.getByTestId('Poll.next'));
  };
  expect(document.activeElement).toBe(document.body);
  goOn();
  expect(document.activeElement).toBe(screen.getByRole('heading', {name: /Where/}));
  const field = screen.getByRole('textbox');
  act(() => field.focus());
  goOn();
  screen.getByRole('heading', {name: /When/});
  expect(document.activeElement).toBe(field);
});
