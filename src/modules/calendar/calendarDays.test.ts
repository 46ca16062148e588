import {DateUtils} from '#/core/utils/DateUtils';

import {calendarDays, withWindow} from './calendarDays';
import type {CalendarItem} from './types';

const midnight = (month: number, day: number) => DateUtils.timestampForDate(2021, month - 1, day);
const entry = (id: string, start: string, type: CalendarItem['type'] = 'activity'): CalendarItem => ({id, type, start});
const stored = {
  '2021-02': {'2021-02-27': [entry('1', '2021-02-27 09:00:00')]},
  '2021-03': {'2021-03-02': [entry('2', '2021-03-02 09:00:00'), entry('3', '2021-03-02 10:00:00')]},
  '2021-04': {'2021-04-01': [entry('4', '2021-04-01 09:00:00')]},
};
const march = {start: midnight(3, 1), end: midnight(4, 1), serverOffset: 0};
const idsByDay = (months: ReturnType<typeof withWindow>) =>
  Object.fromEntries(
    Object.values(months).flatMap((days) =>
      Object.entries(days).map(([day, items]) => [day.slice(5), items.map(({id}) => id).join()]),
    ),
  );

beforeEach(() => void jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(0));
afterEach(() => jest.restoreAllMocks());

test('a response replaces all days that it covers, even with nothing, and no others', () => {
  const data = [entry('6', '2021-03-09 18:00:00'), entry('5', '2021-03-09 08:00:00')];
  expect(idsByDay(withWindow(stored, {...march, data}))).toEqual({'02-27': '1', '03-09': '5,6', '04-01': '4'});
});

test('an entry at the midnight that ends the period is added to its day once', () => {
  const data = [entry('7', '2021-04-01 00:00:00')];
  const once = withWindow(stored, {...march, data});
  expect(idsByDay(once)['04-01']).toBe('4,7');
  expect(idsByDay(withWindow(once, {...march, data}))['04-01']).toBe('4,7');
});

test('entries without an id are all kept, whatever the site sends for "no id"', () => {
  const busy = ['', null, undefined].map((id, i) => ({...entry('', `2021-03-02 1${i}:00:00`), id}) as CalendarItem);
  const months = withWindow({}, {...march, data: busy});
  expect(months['2021-03']['2021-03-02'].map(({id}) => id)).toEqual([undefined, undefined, undefined]);
});

test('an entry without a time is left out, and the others are kept', () => {
  const data = [{...entry('9', ''), start: false as unknown as string}, entry('2', '2021-03-02 09:00:00')];
  expect(idsByDay(withWindow({}, {...march, data}))).toEqual({'03-02': '2'});
});

test.each([
  ['west of the site', -5, 2, '2021-03-10 00:00:00', '03-09'],
  ['east of the site', 9, 2, '2021-03-10 20:00:00', '03-11'],
  ["in the site's time zone", 2, 2, '2021-03-10 00:00:00', '03-10'],
])("on a phone %s, an entry is shown on the phone's date", (_, phone, site, start, day) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-phone * 60);
  const months = withWindow({}, {...march, serverOffset: site, data: [entry('8', start)]});
  expect(Object.keys(idsByDay(months))).toEqual([day]);
});

test('the agenda has every fetched day, but only the selected kinds of entries', () => {
  const data = [entry('1', '2021-03-02 09:00:00'), entry('1', '2021-03-02 10:00:00', 'event')];
  const months = withWindow({}, {...march, data});
  const range = {min: midnight(3, 1), max: midnight(3, 4)};
  const count = (days: ReturnType<typeof calendarDays>) => Object.values(days).map((items) => items.length);
  expect(count(calendarDays(months, range))).toEqual([0, 2, 0]);
  expect(count(calendarDays(months, range, {events: true, activities: false, cases: false}))).toEqual([0, 1, 0]);
  expect(calendarDays(months, {})).toEqual({});
});
