import {DateUtils} from '#/core/utils/DateUtils';

import {listFilter} from './listFilter';
import {EMPTY_FILTER} from './slice';
import type {ActivityFilter} from './types';

const active = {status_id: {'NOT IN': ['2', '3']}};
const [start, end] = [1, 31].map((day) => new Date(2027, 0, day, 15, 30).getTime());
/** The site's clock is two hours ahead of the phone's. */
const offset = DateUtils.getDeviceTimezoneOffset() + 2;
const [firstHour, lastHour] = ['2027-01-01 02:00:00', '2027-02-01 01:59:59'];

test.each<[string, Partial<ActivityFilter>, object]>([
  ['active activities, the default', {}, active],
  ['completed activities, too', {statusActive: false}, {}],
  ['some statuses', {statusActive: false, statuses: ['2']}, {status_id: {IN: ['2']}}],
  ['words with several spaces between them', {term: 'plan  fair'}, {...active, subject: {LIKE: '%plan%%fair%'}}],
  ['types', {types: ['Meeting']}, {...active, activity_type_id: {IN: ['Meeting']}}],
  [
    'two roles at once',
    {roles: {assignee: true, target: true, source: false}},
    {...active, assignee_contact_id: 7, target_contact_id: 7},
  ],
  ['a start date', {startDate: start}, {...active, activity_date_time: {'>': '2027-01-01 01:59:59'}}],
  ['an end date', {endDate: end}, {...active, activity_date_time: {'<': '2027-02-01 02:00:00'}}],
  ['a period', {startDate: start, endDate: end}, {...active, activity_date_time: {BETWEEN: [firstHour, lastHour]}}],
])('a filter for %s', (_, filter, expected) => {
  const state = {filter: {...EMPTY_FILTER, ...filter}, useFilter: true};
  expect(listFilter(state, 7, offset)).toEqual({contact_id: 7, ...expected});
  expect(listFilter({...state, useFilter: false}, 7, offset)).toEqual({contact_id: 7, ...active});
});
