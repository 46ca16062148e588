import {standingOf} from './registrationState';

const statuses = [
  {id: '6', name: 'Pending from incomplete payment', label: 'Offen'},
  {id: '7', name: 'On waitlist', label: 'Auf der Warteliste'},
];

test.each([
  [undefined, 'confirmed'],
  [2, 'confirmed'],
  ['5', 'unpaid'],
  ['6', 'unpaid'],
  ['7', 'waiting'],
  ['8', 'waiting'],
])('status %s: %s', (id, standing) => {
  expect(standingOf(id, statuses)).toBe(standing);
});
