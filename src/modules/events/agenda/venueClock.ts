import {DateUtils} from '#/core/utils/DateUtils';

/**
 * Formats a time of an event's agenda. The site stores these on the clock of the event's location, which all pages
 * show, whatever the phone's time zone.
 */
export const venueTime = (time: string | undefined, pattern: string): string =>
  DateUtils.formatDateFromServer(time, pattern);

/** The current time on that clock: "2026-05-04 09:30:00". */
export const venueNow = (): string => DateUtils.serverDateFromTimestamp(Date.now());
