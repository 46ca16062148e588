import dayjs from 'dayjs';

import {DateUtils, type Offset} from '#/core/utils/DateUtils';

import type {CalendarDays, CalendarFilter, CalendarItem, CalendarKind, CalendarRange, CalendarResponse} from './types';

const PHONE_TIME = 'YYYY-MM-DD HH:mm:ss';

/** By month, `YYYY-MM`. */
export type CalendarMonths = Record<string, CalendarDays>;

export const dayKey = (time: number) => dayjs(time).format('YYYY-MM-DD');

/** Converts an entry's times to the phone's clock, on which it may fall on another day. */
const toHold = (item: CalendarItem, serverOffset: Offset): CalendarItem => {
  const convert = (text?: string) => DateUtils.formatDateFromServer(text, PHONE_TIME, serverOffset);
  // Sites also send null or an empty text for "no id".
  return {...item, id: item.id || undefined, start: convert(item.start), end: convert(item.end)};
};

/** Compares by character codes: phones are slow at `localeCompare`, which times don't need. */
const compare = (a: string, b: string) => Number(a > b) - Number(a < b);

const isSame = (a: CalendarItem, b: CalendarItem) => a.id !== undefined && a.id === b.id && a.type === b.type;

/**
 * Merges the response for a period into the stored entries. Days in the window are replaced, so that entries deleted on
 * the site disappear; days outside stay. The window ends at midnight: an entry at that very moment is added to the
 * others of its day, most of which the response doesn't include.
 */
export const withWindow = (
  stored: CalendarMonths,
  {start, end, data, serverOffset}: CalendarResponse,
): CalendarMonths => {
  const [first, behind] = [dayKey(start), dayKey(end)];
  const months: CalendarMonths = {};
  for (const [month, days] of Object.entries(stored)) {
    const kept = Object.entries(days).filter(([day]) => day < first || day >= behind);
    if (kept.length) months[month] = Object.fromEntries(kept);
  }

  const items = data.map((item) => toHold(item, serverOffset));
  items.sort((a, b) => compare(a.start ?? '', b.start ?? ''));
  for (const item of items) {
    const day = item.start?.slice(0, 10);
    if (!day || day < first || day > behind) continue;
    const month = day.slice(0, 7);
    const others = (months[month]?.[day] ?? []).filter((other) => !isSame(other, item));
    months[month] = {...months[month], [day]: [...others, item]};
  }
  return months;
};

export const FILTER_KEYS = {activity: 'activities', event: 'events', case: 'cases'} as const satisfies Record<
  CalendarKind,
  keyof CalendarFilter
>;

/** Returns all fetched days in order, with the entries that match the filter, if there is one. */
export const calendarDays = (
  months: CalendarMonths,
  {min, max}: CalendarRange,
  filter?: CalendarFilter,
): CalendarDays => {
  if (min === undefined || max === undefined) return {};
  const isShown = ({type}: CalendarItem) => !filter || filter[FILTER_KEYS[type]];
  const days: CalendarDays = DateUtils.objectWithDatesArrays(min, max);
  for (const stored of Object.values(months)) {
    for (const [day, items] of Object.entries(stored)) if (day in days) days[day] = items.filter(isShown);
  }
  return days;
};
