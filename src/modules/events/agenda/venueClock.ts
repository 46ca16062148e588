import {DateUtils} from '#/core/utils/DateUtils';

import type {TimedSession} from './packSessions';

/**
 * Formats a time of an event's agenda. The site stores these on the clock of the event's location, which all pages
 * show, whatever the phone's time zone.
 */
export const venueTime = (time: string | undefined, pattern: string): string =>
  DateUtils.formatDateFromServer(time, pattern);

/** "9:30 AM - 11:00 AM", or only the start of a session without an end. */
export const sessionTimes = ({start_time, end_time}: TimedSession): string =>
  [start_time, end_time]
    .filter(Boolean)
    .map((time) => venueTime(time, 'LT'))
    .join(' - ');

/** The current time on that clock: "2026-05-04 09:30:00". */
export const venueNow = (): string => DateUtils.serverDateFromTimestamp(Date.now());
