import {AppConfig} from '#/core/config/AppConfig';

const MINUTE = 60_000;

let reportedOffset: number | undefined;
let followsZone: boolean | undefined;
let zoneFormat: Intl.DateTimeFormat | undefined;

/** Hours that the configured zone is ahead of UTC at that time, by its summer-time rules. */
const zoneOffsetAt = (time: number) => {
  zoneFormat ??= new Intl.DateTimeFormat('en-US', {
    timeZone: AppConfig.serverTimezone,
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });
  // "7/14/2025, 3:05 PM", or "15:05" where an iPhone is set so. Its engine can't be relied on to give the parts.
  const text = zoneFormat.format(time);
  const [month, day, year, hour, minute] = text.match(/\d+/g)!.map(Number);
  const half = /[ap](?=m)/i.exec(text)?.[0].toLowerCase();
  const hourOfDay = half ? (hour % 12) + (half === 'p' ? 12 : 0) : hour % 24;
  const wallTime = Date.UTC(year, month - 1, day, hourOfDay, minute);
  return Math.round((wallTime - time) / MINUTE) / 60;
};

/**
 * The site's offset from UTC in hours, as the site reports it (a text, too), or undefined while no site is known. The
 * configured zone counts only until then, or while it agrees: then it also knows the site's summer time.
 */
export const setServerOffset = (hours: number | string | null | undefined) => {
  const offset = parseFloat(String(hours));
  reportedOffset = Number.isNaN(offset) ? undefined : offset;
  followsZone = undefined;
  zoneFormat = undefined;
};

/** Hours that the site's clock is ahead of UTC at that time. */
export const siteOffsetAt = (time: number): number => {
  // Found out at the first question, since time zones are slow to load.
  followsZone ??= reportedOffset === undefined || zoneOffsetAt(Date.now()) === reportedOffset;
  return followsZone ? zoneOffsetAt(time) : reportedOffset!;
};
