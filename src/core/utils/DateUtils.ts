import dayjs, {type Dayjs} from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';

import {number} from '#/core/i18n/number';
import {t} from '#/core/i18n/t';

import {setServerOffset, siteOffsetAt} from './siteClock';

dayjs.extend(utc);
dayjs.extend(localizedFormat);

/** Text of the server, milliseconds since 1970, or a date. */
type DateValue = string | number | Date | Dayjs | null | undefined;

/** Hours east of UTC, as the site sends them: 3, 5.5 or "3". */
export type Offset = number | string;

const ONE_DAY_MS = 86_400_000;
const ONE_HOUR_MS = 3_600_000;

/** How the server writes dates: a clock time in its own zone. */
const SERVER_FORMAT = 'YYYY-MM-DD HH:mm:ss';
const DAY_FORMAT = 'YYYY-MM-DD';

/** The CRM's codes for the dates of custom fields. */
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

/** A birthday or another date without a time is the same calendar day everywhere: no zone may move it. */
const isCalendarDay = (text: string) => /^\s*\d{4}-\d{2}-\d{2}\s*$/.test(text);

const write = (date: Dayjs, pattern: string) => (date.isValid() ? date.format(pattern) : '');

/** The phone's offset from UTC in hours: the present one, or that at another time. */
const getDeviceTimezoneOffset = (time = Date.now()) => 0 - new Date(time).getTimezoneOffset() / 60;

/** How much summer time moves the phone's clock between now and then. */
const phoneShift = (time: number) => (getDeviceTimezoneOffset(time) - getDeviceTimezoneOffset()) * ONE_HOUR_MS;

/** The site's present offset. Where the state is at hand, it has the same as `serverTimeZoneUTCOffset`. */
const getServerOffset = () => siteOffsetAt(Date.now());

// From the server

/** The instant that the site's clock showed as `text`. */
const timestampFromServerDate = (text: unknown): number => {
  if (typeof text !== 'string' || !text) return 0;
  if (isCalendarDay(text)) return dayjs(text).valueOf();
  const wallTime = dayjs.utc(text).valueOf();
  if (Number.isNaN(wallTime)) return 0;
  // The offset may change with summer time, so it is asked for a time that is right to the hour.
  const near = wallTime - siteOffsetAt(wallTime) * ONE_HOUR_MS;
  return wallTime - siteOffsetAt(near) * ONE_HOUR_MS;
};

const isDateInPast = (text: unknown): boolean => {
  const time = timestampFromServerDate(text);
  return time !== 0 && time < Date.now();
};

const instantOf = (text: string, offset: Offset) =>
  dayjs.utc(text).startOf('minute').valueOf() - Number(offset) * ONE_HOUR_MS;

/** What a clock at `offset` shows at that instant: good for writing it down, no longer an instant itself. */
const clockAt = (time: number, offset: Offset) => dayjs.utc(time + Number(offset) * ONE_HOUR_MS);

/**
 * The server's time on the phone's clock, to the minute. Both sides take their present offset, for dates at any time of
 * the year: with summer-time rules on one side only, half of them would be an hour off.
 */
const phoneClock = (text: string, serverOffset: Offset) =>
  isCalendarDay(text) ? dayjs.utc(text) : clockAt(instantOf(text, serverOffset), getDeviceTimezoneOffset());

/** The same as a date for a form: it shows that clock time, and `formatDateToServer` leads back to the text. */
const createMomentTimeByServerOffset = (text: string, serverOffset: Offset): Dayjs => {
  if (isCalendarDay(text)) return dayjs(text);
  const instant = instantOf(text, serverOffset);
  return dayjs(instant - phoneShift(instant));
};

const formatDateFromServer = (text: unknown, pattern: string, offset: Offset = getDeviceTimezoneOffset()): string =>
  typeof text === 'string' && text ? write(phoneClock(text, offset), pattern) : '';

/**
 * A date for display, by a pattern of ours or a code of the CRM. `timeCode` 1 adds the time with am or pm, 2 that of a
 * 24-hour clock. With an `offset` a text is the server's time, without one the phone's.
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
 * What the site's clock shows when the phone's shows that time; with `keepLocal` what the phone's shows. Both sides take
 * their present offset, as for display: ten o'clock in July, entered in January, stays ten o'clock.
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

/** What the site's clock shows at that instant. */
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

/** In the biggest unit that the duration fills at least once: "1.5 h". */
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

/** The start of the month that lies `n` months back. */
const timestampForCalendarPast = (n: number) => dayjs().startOf('month').subtract(n, 'month').valueOf();

/** An empty list for each day, under its "YYYY-MM-DD". */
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
