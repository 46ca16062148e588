/*
 * Checks that `countCriteria` counts the fields that narrow a list, not the values in them: two
 * statuses or two dates add one.
 */
import {countCriteria} from './countCriteria';

test.each<[string, object, number]>([
  [
    'empty fields as none',
    {term: '', types: [], status: [''], dateFilter: {startDate: 0, endDate: 0}, isOwn: false},
    0,
  ],
  ['a range of dates as one', {term: 'roof', types: [], dateFilter: {startDate: 1, endDate: 2}}, 2],
  ['several values of a field as one', {status: ['1', '2'], roles: {source: true, target: false}}, 2],
])('counts %s', (_, filter, count) => expect(countCriteria(filter)).toBe(count));
