import {parseDate} from './parseDate';

test.each([
  ['Tue, 05 Jan 2027 10:00:00 GMT', '2027-01-05T10:00:00.000Z'],
  ['Tue, 5 Jan 2027 10:00:00 +0230', '2027-01-05T07:30:00.000Z'],
  ['5 January 27 10:00 EST', '2027-01-05T15:00:00.000Z'],
  ['2027-01-05T10:00:00-01:00', '2027-01-05T11:00:00.000Z'],
  ['soon', null],
  ['', null],
])('%j is %s', (text, instant) => {
  expect(parseDate(text).toJSON()).toBe(instant);
});
