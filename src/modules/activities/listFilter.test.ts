import {listFilter} from './listFilter';
import {EMPTY_FILTER} from './slice';
import type {ActivityFilter} from './types';

const active = {status_id: {'NOT IN': ['2', '3']}};
const [start, end] = [Date.UTC(2027, 0, 1), Date.UTC(2027, 0, 31)];

test.each<[string, Partial<ActivityFilter>, object]>([
  ['nothing', {}, active],
  ['done ones too', {statusActive: false}, {}],
  ['some statuses', {statusActive: false, statuses: ['2']}, {status_id: {IN: ['2']}}],
  ['words that stand apart', {term: 'plan  fair'}, {...active, subject: {LIKE: '%plan%%fair%'}}],
  ['types', {types: ['Meeting']}, {...active, activity_type_id: {IN: ['Meeting']}}],
  [
    'two roles at once',
    {roles: {assignee: true, target: true, source: false}},
    {...active, assignee_contact_id: 7, target_contact_id: 7},
  ],
  ['a beginning', {startDate: start}, {...active, activity_date_time: {'>': '2027-01-01 02:00:00'}}],
  ['an end', {endDate: end}, {...active, activity_date_time: {'<': '2027-01-31 02:00:00'}}],
  [
    'a period',
    {startDate: start, endDate: end},
    {...active, activity_date_time: {BETWEEN: ['2027-01-01 02:00:00', '2027-01-31 02:00:00']}},
  ],
])('a filter for %s', (_, filter, expected) => {
  const state = {filter: {...EMPTY_FILTER, ...filter}, useFilter: true};
  expect(listFilter(state, 7, 2)).toEqual({contact_id: 7, ...expected});
  expect(listFilter({...state, useFilter: false}, 7, 2)).toEqual({contact_id: 7, ...active});
});
