import dayjs, {type Dayjs} from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';

import {number} from '#/core/i18n/number';
import {t} from '#/core/i18n/t';

import {setServerOffset, siteOffsetAt} from './siteClock';

dayjs.extend(utc);
dayjs.extend(localizedFormat);

/** A date as text from the server, as milliseconds since 1970 or as an object. */
type DateValue = string | number | Date | Dayjs | null | undefined;

/** Hours east of UTC, as the site sends them: 3, 5.5 or "3". */
export type Offset = number | string;

const ONE_DAY_MS = 86_400_000;
const ONE_HOUR_MS = 3_600_000;

/** The server's format for dates, which are in its own time zone. */
const SERVER_FORMAT = 'YYYY-MM-DD HH:mm:ss';
const DAY_FORMAT = 'YYYY-MM-DD';

/** The CRM's format codes for the dates of custom fields. */
const PATTERNS: Record<string, string> = {
  'mm/dd/yy': 'L',
  'dd/mm/yy': 'DD/MM/YYYY',
  'yy-mm-dd': 'YYYY-MM-DD',
  'dd-mm-yy': 'DD-MM-YYYY',
  'dd.mm.yy': 'DD.MM.YYYY',
  'M d, yy': 'MMM DD, YYYY',
  'd M yy': 'DD MMM YYYY',
  'MM d, yy': 'MMMM DD, YYYY',
  'd MM yy': 'DD MMMM YYYY',
  'DD, d MM yy': 'dddd, DD MMMM YYYY',
  'mm/dd': 'MM/DD',
  'dd-mm': 'DD-MM',
  'yy-mm': 'YYYY-MM',
  'M yy': 'MMM YYYY',
  yy: 'YYYY',
};
const TIME_PATTERNS: Record<string, string> = {1: ', hh:mm a', 2: ', HH:mm'};

const isDate = (date: unknown): date is NonNullable<DateValue> =>
  typeof date === 'string' || typeof date === 'number' || date instanceof Date || dayjs.isDayjs(date);

/** Whether a text is a date without a time, such as a birthday. It must not be converted to another time zone. */
const isCalendarDay = (text: string) => /^\s*\d{4}-\d{2}-\d{2}\s*$/.test(text);

const write = (date: Dayjs, pattern: string) => (date.isValid() ? date.format(pattern) : '');

/** The phone's offset from UTC in hours, now or at the given time. */
const getDeviceTimezoneOffset = (time = Date.now()) => 0 - new Date(time).getTimezoneOffset() / 60;

/** The milliseconds by which the phone's offset at the given time differs from the current one, due to summer time. */
const phoneShift = (time: number) => (getDeviceTimezoneOffset(time) - getDeviceTimezoneOffset()) * ONE_HOUR_MS;

/** The site's current offset. In the store, the same value is available as `serverTimeZoneUTCOffset`. */
const getServerOffset = () => siteOffsetAt(Date.now());

// From the server

/** Converts a date in the site's time to a timestamp. */
const timestampFromServerDate = (text: unknown): number => {
  if (typeof text !== 'string' || !text) return 0;
  if (isCalendarDay(text)) return dayjs(text).valueOf();
  const wallTime = dayjs.utc(text).valueOf();
  if (Number.isNaN(wallTime)) return 0;
  // The offset depends on summer time, so it is determined again for a time that is right to within an hour.
  const near = wallTime - siteOffsetAt(wallTime) * ONE_HOUR_MS;
  return wallTime - siteOffsetAt(near) * ONE_HOUR_MS;
};

const isDateInPast = (text: unknown): boolean => {
  const time = timestampFromServerDate(text);
  return time !== 0 && time < Date.now();
};

const instantOf = (text: string, offset: Offset) =>
  dayjs.utc(text).startOf('minute').valueOf() - Number(offset) * ONE_HOUR_MS;

/** The time on a clock with this offset. Only for formatting, since the result is a different instant. */
const clockAt = (time: number, offset: Offset) => dayjs.utc(time + Number(offset) * ONE_HOUR_MS);

/**
 * Converts the server's time to the phone's, to the minute. Both current offsets are used for dates at any time of the
 * year: with summer time on one side only, half of the dates would be an hour off.
 */
const phoneClock = (text: string, serverOffset: Offset) =>
  isCalendarDay(text) ? dayjs.utc(text) : clockAt(instantOf(text, serverOffset), getDeviceTimezoneOffset());

/** The same as a date object for forms. `formatDateToServer` converts it back to the text. */
const createMomentTimeByServerOffset = (text: string, serverOffset: Offset): Dayjs => {
  if (isCalendarDay(text)) return dayjs(text);
  const instant = instantOf(text, serverOffset);
  return dayjs(instant - phoneShift(instant));
};

const formatDateFromServer = (text: unknown, pattern: string, offset: Offset = getDeviceTimezoneOffset()): string =>
  typeof text === 'string' && text ? write(phoneClock(text, offset), pattern) : '';

/**
 * Formats a date for display, by a pattern or by a format code of the CRM. `timeCode` 1 adds the time with am or pm, 2
 * in 24-hour format. With an `offset`, a text is in the server's time, otherwise in the phone's.
 */
export const formatDate = (
  date: DateValue,
  pattern?: string | null,
  timeCode?: string | number | null,
  offset?: Offset | null,
): string => {
  if (!isDate(date)) return '1970-01-01';
  const fromServer = typeof date === 'string' && offset !== undefined && offset !== null;
  const moment = fromServer ? phoneClock(date, offset) : dayjs(date);
  // A custom field may come without a date code, as null or as an empty text.
  const code = pattern || SERVER_FORMAT;
  return write(moment, (PATTERNS[code] ?? code) + (TIME_PATTERNS[timeCode ?? ''] ?? ''));
};

// To the server

/**
 * Converts the phone's time to the site's or, with `keepLocal`, only formats it. Both current offsets are used, as for
 * display: ten o'clock in July, entered in January, stays ten o'clock.
 */
export const formatDateToServer = (
  date: DateValue,
  offset: Offset = getDeviceTimezoneOffset(),
  keepLocal = false,
): string => {
  if (!isDate(date)) return '';
  const time = dayjs(date).valueOf();
  return write(keepLocal ? dayjs(time) : clockAt(time + phoneShift(time), offset), SERVER_FORMAT);
};

/** Converts a timestamp to a date in the site's time. */
const serverDateFromTimestamp = (time: number): string => write(clockAt(time, siteOffsetAt(time)), SERVER_FORMAT);

// Durations

const UNITS = {
  y: 365 * ONE_DAY_MS,
  M: (365 * ONE_DAY_MS) / 12,
  d: ONE_DAY_MS,
  h: ONE_HOUR_MS,
  m: 60_000,
  s: 1000,
};

/** Formats a duration in the largest unit that fits into it: "1.5 h". */
const formatDuration = (duration: number, maxPrecision: number) => {
  const units = Object.keys(UNITS) as (keyof typeof UNITS)[];
  const unit = units.find((candidate) => duration >= UNITS[candidate]) ?? 's';
  return `${number(duration / UNITS[unit], {maxPrecision})} ${t(`datetime.components.short.${unit}`)}`;
};

const formatBiggestDurationComponent = (
  start: string | null | undefined,
  end: string | null | undefined,
  {maxPrecision = 1} = {},
): string => (start && end ? formatDuration(dayjs(end).diff(dayjs(start)), maxPrecision) : '');

const formatDurationFromMinutes = (minutes: number | string, {maxPrecision = 1} = {}): string =>
  formatDuration(Number(minutes) * 60_000, maxPrecision);

// The phone's calendar

/** `n` months later; the 31st becomes the last day of a shorter month. */
const deltaMonthsTimestamp = (time: number, n: number) => dayjs(time).add(n, 'month').valueOf();

/** The start of that day; January is month 0. */
const timestampForDate = (year: number, month: number, day: number) => new Date(year, month, day).getTime();

/** The start of the month `n` months ago. */
const timestampForCalendarPast = (n: number) => dayjs().startOf('month').subtract(n, 'month').valueOf();

/** Returns an empty list for each day, by "YYYY-MM-DD". */
const objectWithDatesArrays = (from: number, to: number): Record<string, never[]> => {
  const days: Record<string, never[]> = {};
  for (let day = dayjs(from); day.valueOf() < to; day = day.add(1, 'day')) days[day.format(DAY_FORMAT)] = [];
  return days;
};

/** 0 is Sunday. */
const getFirstDayOfWeek = (): number => dayjs.Ls[dayjs.locale()]?.weekStart ?? 0;

export const getFirstDateOfYear = () => dayjs().startOf('year').format(DAY_FORMAT);

export const getFirstDateOfNextYear = () => dayjs().startOf('year').add(1, 'year').format(DAY_FORMAT);

export const DateUtils = {
  ONE_DAY_MS,
  setServerOffset,
  isCalendarDay,
  getDeviceTimezoneOffset,
  getServerOffset,
  timestampFromServerDate,
  isDateInPast,
  createMomentTimeByServerOffset,
  formatDateFromServer,
  formatDate,
  formatDateToServer,
  serverDateFromTimestamp,
  formatBiggestDurationComponent,
  formatDurationFromMinutes,
  deltaMonthsTimestamp,
  timestampForDate,
  timestampForCalendarPast,
  objectWithDatesArrays,
  getFirstDayOfWeek,
  getFirstDateOfYear,
  getFirstDateOfNextYear,
};
