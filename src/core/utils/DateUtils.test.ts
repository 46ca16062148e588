import {AppConfig} from '#/core/config/AppConfig';

import {DateUtils} from './DateUtils';

jest.mock('#/platform/locale', () => ({locale: {getDecimalSeparator: () => '.'}}));

/** Mocks the phone's offset from UTC. Dates in the phone's own time are still formatted in the machine's time zone. */
const phoneAt = (hours: number) => jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-hours * 60);

const utc = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`);

beforeEach(() => {
  jest.useFakeTimers({now: utc('2021-01-15 12:00:00')});
  AppConfig.serverTimezone = 'Europe/Kiev';
  DateUtils.setServerOffset(undefined);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe("the site's clock", () => {
  const WINTER = '2021-01-10 12:30:00';
  const SUMMER = '2021-07-10 12:30:00';

  test.each<[string, number | string | undefined, winterHours: number, summerHours: number]>([
    ['follows the configured time zone until the site reports its offset', undefined, 2, 3],
    ['follows the configured time zone if the reported offset agrees with it', '2', 2, 3],
    ['has the reported offset if that differs from the configured time zone', 5.5, 5.5, 5.5],
    ['may be UTC', 0, 0, 0],
    ['may be behind UTC', '-4', -4, -4],
  ])('%s', (_, offset, winterHours, summerHours) => {
    DateUtils.setServerOffset(offset);
    for (const [text, hours] of [[WINTER, winterHours] as const, [SUMMER, summerHours] as const]) {
      const time = utc(text) - hours * 3_600_000;
      expect(DateUtils.timestampFromServerDate(text)).toBe(time);
      expect(DateUtils.serverDateFromTimestamp(time)).toBe(text);
    }
  });

  test('changes to summer time at the right hour', () => {
    expect(DateUtils.timestampFromServerDate('2021-03-28 02:59:00')).toBe(utc('2021-03-28 00:59:00'));
    expect(DateUtils.timestampFromServerDate('2021-03-28 04:00:00')).toBe(utc('2021-03-28 01:00:00'));
  });

  test('knows which dates are in the past', () => {
    DateUtils.setServerOffset(3);
    expect(DateUtils.isDateInPast('2021-01-15 14:59:00')).toBe(true);
    expect(DateUtils.isDateInPast('2021-01-15 15:01:00')).toBe(false);
    expect(['', undefined, 'soon'].some(DateUtils.isDateInPast)).toBe(false);
  });
});

describe('on the phone', () => {
  test('site times are converted by the current offsets of site and phone', () => {
    phoneAt(3);
    expect(DateUtils.formatDateFromServer('2021-03-10 12:34:56', 'DD MMM HH:mm:ss', 2)).toBe('10 Mar 13:34:00');
    expect(DateUtils.formatDateFromServer('2021-07-10 23:30:00', 'L LT', 2)).toBe('07/11/2021 12:30 AM');
    expect(DateUtils.formatDateFromServer('2021-07-10 23:30:00', 'HH:mm')).toBe('23:30');
    expect(DateUtils.formatDate('2021-03-10 12:34:56', 'L', '2', 0)).toBe('03/10/2021, 15:34');
    expect(DateUtils.createMomentTimeByServerOffset('2021-03-10 12:34:56', 2).valueOf()).toBe(
      utc('2021-03-10 10:34:00'),
    );
  });

  test('a date without a time stays the same day', () => {
    phoneAt(-5);
    expect(DateUtils.formatDateFromServer('1980-02-29', 'DD.MM.YYYY', 10)).toBe('29.02.1980');
    expect(DateUtils.formatDate('1980-02-29', 'dd.mm.yy', undefined, 10)).toBe('29.02.1980');
    jest.restoreAllMocks();
    DateUtils.setServerOffset(10);
    expect(DateUtils.formatDate(DateUtils.timestampFromServerDate('1980-02-29'), 'dd.mm.yy')).toBe('29.02.1980');
  });

  test("a timestamp is converted to the site's time", () => {
    phoneAt(3);
    const midnight = utc('2021-03-09 21:00:00');
    expect(DateUtils.formatDateToServer(midnight, 2)).toBe('2021-03-09 23:00:00');
    expect(DateUtils.formatDateToServer(midnight)).toBe('2021-03-10 00:00:00');
    jest.restoreAllMocks();
    const picked = new Date(2021, 2, 10);
    expect(DateUtils.formatDateToServer(picked, 14, true)).toBe('2021-03-10 00:00:00');
  });

  test("a time entered for the other half of the year isn't shifted by summer time", () => {
    jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
      return this.getUTCMonth() === 6 ? -180 : -120;
    });
    const tenInJuly = utc('2021-07-10 07:00:00');
    for (const [siteHours, text] of [
      [2, '2021-07-10 10:00:00'],
      [-5, '2021-07-10 03:00:00'],
    ] as const) {
      expect(DateUtils.formatDateToServer(tenInJuly, siteHours)).toBe(text);
      expect(DateUtils.createMomentTimeByServerOffset(text, siteHours).valueOf()).toBe(tenInJuly);
      expect(DateUtils.formatDateFromServer(text, 'HH:mm', siteHours)).toBe('10:00');
    }
  });

  test('half-hour time zones work', () => {
    phoneAt(5.5);
    expect(DateUtils.getDeviceTimezoneOffset()).toBe(5.5);
    expect(DateUtils.formatDateFromServer('2021-03-10 12:00:00', 'HH:mm', 0)).toBe('17:30');
    phoneAt(0);
    expect(DateUtils.getDeviceTimezoneOffset()).toBe(0);
  });
});

test.each([
  ['mm/dd/yy', undefined, '03/09/2021'],
  ['M d, yy', '', 'Mar 09, 2021'],
  ['d MM yy', '2', '09 March 2021, 14:05'],
  ['DD, d MM yy', 1, 'Tuesday, 09 March 2021, 02:05 pm'],
  ['MMM', null, 'Mar'],
  [undefined, undefined, '2021-03-09 14:05:00'],
])('the format %s with the time format %s gives %s', (code, timeCode, text) => {
  expect(DateUtils.formatDate('2021-03-09 14:05:00', code, timeCode)).toBe(text);
});

test('invalid dates cause no errors', () => {
  expect(DateUtils.formatDate(undefined)).toBe('1970-01-01');
  expect(DateUtils.formatDate('soon')).toBe('');
  expect(DateUtils.formatDateToServer(null)).toBe('');
  expect(DateUtils.formatDateFromServer(null, 'L', 2)).toBe('');
  expect(DateUtils.formatDateFromServer('soon', 'L', 2)).toBe('');
  expect(DateUtils.timestampFromServerDate('')).toBe(0);
  expect(DateUtils.timestampFromServerDate('soon')).toBe(0);
});

test.each([
  [90, '1.5 h'],
  [30, '30 m'],
  [0, '0 s'],
  [45 * 24 * 60, '1.5 m'],
  [365 * 24 * 60, '1 y'],
])('%d minutes are %s', (minutes, text) => {
  expect(DateUtils.formatDurationFromMinutes(minutes)).toBe(text);
  const start = '2021-07-01 10:00:00';
  const end = DateUtils.formatDate(new Date(2021, 6, 1, 10, minutes));
  if (minutes < 24 * 60) expect(DateUtils.formatBiggestDurationComponent(start, end)).toBe(text);
});

test('calendar functions work with months, days and years', () => {
  const day = (time: number) => DateUtils.formatDate(time, 'yy-mm-dd', 2);
  const endOfJanuary = DateUtils.timestampForDate(2021, 0, 31);
  expect(day(DateUtils.deltaMonthsTimestamp(endOfJanuary, 1))).toBe('2021-02-28, 00:00');
  expect(day(DateUtils.timestampForCalendarPast(2))).toBe('2020-11-01, 00:00');
  // With a change to summer time: a day of 23 hours is still one day.
  const week = DateUtils.objectWithDatesArrays(
    DateUtils.timestampForDate(2021, 2, 27),
    DateUtils.timestampForDate(2021, 2, 30),
  );
  expect(week).toEqual({'2021-03-27': [], '2021-03-28': [], '2021-03-29': []});
  expect([DateUtils.getFirstDateOfYear(), DateUtils.getFirstDateOfNextYear()]).toEqual(['2021-01-01', '2022-01-01']);
  expect(DateUtils.getFirstDayOfWeek()).toBe(0);
});
