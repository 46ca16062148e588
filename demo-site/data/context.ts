import type {Tables} from '../db/tables';
import {serverDate, serverTime} from '../site/clock';
import type {Random} from './random';

/** Passed to all functions that create the organisation's data. */
export interface Making {
  tables: Tables;
  random: Random;
  /** The time around which activities and events are placed. */
  now: Date;
  utcOffset: number;
}

const DAY = 86_400_000;

/** Returns a time on the site's clock, some days from now. */
export function timeOn({now, utcOffset}: Making, days: number, hour: number, minute = 0): string {
  const date = serverDate(utcOffset, new Date(now.getTime() + days * DAY));
  return `${date} ${String(hour).padStart(2, '0')}:${String(minute).padStart(2, '0')}:00`;
}

export const dayOn = ({now, utcOffset}: Making, days: number): string =>
  serverDate(utcOffset, new Date(now.getTime() + days * DAY));

export const timeAgo = ({now, utcOffset}: Making, hours: number): string =>
  serverTime(utcOffset, new Date(now.getTime() - hours * 3_600_000));
