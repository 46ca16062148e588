import {AppConfig} from '#/core/config/AppConfig';

const MINUTE = 60_000;

let reportedOffset: number | undefined;
let followsZone: boolean | undefined;
let zoneFormat: Intl.DateTimeFormat | undefined;

/** The configured zone's offset from UTC in hours at that time, including summer time. */
const zoneOffsetAt = (time: number) => {
  zoneFormat ??= new Intl.DateTimeFormat('en-US', {
    timeZone: AppConfig.serverTimezone,
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });
  // "7/14/2025, 3:05 PM", or "15:05" on iPhones with a 24-hour clock, whose engine may not support `formatToParts`.
  const text = zoneFormat.format(time);
  const [month, day, year, hour, minute] = text.match(/\d+/g)!.map(Number);
  const half = /[ap](?=m)/i.exec(text)?.[0].toLowerCase();
  const hourOfDay = half ? (hour % 12) + (half === 'p' ? 12 : 0) : hour % 24;
  const wallTime = Date.UTC(year, month - 1, day, hourOfDay, minute);
  return Math.round((wallTime - time) / MINUTE) / 60;
};

/**
 * Sets the site's offset from UTC in hours, as reported by the site (possibly as text); undefined if no site is known.
 * The configured zone is used until then, or if it has the same offset, as it also provides the summer time.
 */
export const setServerOffset = (hours: number | string | null | undefined) => {
  const offset = parseFloat(String(hours));
  reportedOffset = Number.isNaN(offset) ? undefined : offset;
  followsZone = undefined;
  zoneFormat = undefined;
};

/** The site's offset from UTC in hours at that time. */
export const siteOffsetAt = (time: number): number => {
  // Determined when it is first needed, since time zones are slow to load.
  followsZone ??= reportedOffset === undefined || zoneOffsetAt(Date.now()) === reportedOffset;
  return followsZone ? zoneOffsetAt(time) : reportedOffset!;
};
