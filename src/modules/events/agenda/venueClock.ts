import {DateUtils} from '#/core/utils/DateUtils';

/**
 * An event's agenda keeps the clock of the place, wherever the phone is: the site writes its times so. Who follows it from
 * afar, or has just landed, reads on every page what the programme says.
 */
export const venueTime = (time: string | undefined, pattern: string): string =>
  DateUtils.formatDateFromServer(time, pattern);

/** What that clock shows now: "2026-05-04 09:30:00". */
export const venueNow = (): string => DateUtils.serverDateFromTimestamp(Date.now());
