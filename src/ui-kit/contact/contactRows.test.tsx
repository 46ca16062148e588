import {fireEvent, render, screen} from '@testing-library/react';

import {NotificationRow} from '#/ui-kit/rows/NotificationRow';

import {ContactRow} from './ContactRow';
import {MoreParticipantsRow, type MoreParticipantsRowProps} from './MoreParticipantsRow';

it('passes the contact with the other data of its row', () => {
  const onPress = jest.fn();
  const onActionPress = jest.fn();
  const row = {id: 5, name: '(not assigned)', roleId: 3, actionVisible: true};
  render(<ContactRow {...row} onPress={onPress} onActionPress={onActionPress} />);
  const [whole, action] = screen.getAllByRole('button');
  fireEvent.click(action);
  expect(onActionPress.mock.calls).toEqual([[row]]);
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(whole);
  expect(onPress.mock.calls).toEqual([[5, row]]);
});

const people = {1: {contact_id: 1}, 2: {contact_id: 2}, 3: {contact_id: 3}, 4: {contact_id: 4}, 5: {contact_id: 5}};

it.each<[string, MoreParticipantsRowProps, number, string | null]>([
  ['five contacts', {ids: [1, 2, 3, 4, 5]}, 3, '+2'],
  ['three of ten contacts', {ids: [1, 2, 3], count: 10}, 3, '+7'],
  ['three of ten contacts, with the count as a text', {ids: [1, 2, 3], count: '10'}, 3, '+7'],
  ['two contacts', {ids: [1, 2]}, 2, null],
  ['four contacts with a count of 0', {ids: [1, 2, 3, 4], count: 0}, 3, '+1'],
  ["three contacts, of which one isn't loaded yet", {ids: [1, 99, 3]}, 2, null],
])('shows up to three faces and the number of others: %s', (_name, props, faces, more) => {
  const {container} = render(<MoreParticipantsRow participants={people} {...props} />);
  expect(container.querySelectorAll('svg')).toHaveLength(faces);
  expect(screen.queryByText(/^\+/)?.textContent ?? null).toBe(more);
});

it.each([
  ['%display_name has edited case.', '$& Ada has edited case'],
  ['%display_name has edited case', ''],
  ['%display_name has deleted relationship.', ''],
  ['constructor', ''],
])('a notification "%s" says "%s"', (message, text) => {
  const {container} = render(<NotificationRow name="$& Ada" messageTitle="Case" message={message} date="today" />);
  expect(container.textContent).toBe(`Case ${text}today`);
});
