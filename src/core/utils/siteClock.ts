import {AppConfig} from '#/core/config/AppConfig';

const MINUTE = 60_000;

let reportedOffset: number | undefined;
let followsZone: boolean | undefined;
let zoneFormat: Intl.DateTimeFormat | undefined;

/** Hours that the configured zone is ahead of UTC at that time, by its summer-time rules. */
const zoneOffsetAt = (time: number) => {
  zoneFormat ??= new Intl.DateTimeFormat('en-US', {
    timeZone: AppConfig.serverTimezone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });
  const parts = Object.fromEntries(zoneFormat.formatToParts(time).map(({type, value}) => [type, Number(value)]));
  const wallTime = Date.UTC(parts.year, parts.month - 1, parts.day, parts.hour % 24, parts.minute);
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
