const pad = (value: number): string => String(value).padStart(2, '0');

/** Returns a time on the site's own clock, such as "2026-03-01 10:00:00". `utcOffset` is in hours. */
export function serverTime(utcOffset: number, moment: Date): string {
  const local = new Date(moment.getTime() + utcOffset * 3_600_000);
  const time = [local.getUTCHours(), local.getUTCMinutes(), local.getUTCSeconds()].map(pad).join(':');
  return `${serverDate(utcOffset, moment)} ${time}`;
}

/** Adds minutes to a time in the same format. */
export const addMinutes = (time: string, minutes: number): string =>
  serverTime(0, new Date(Date.parse(`${time.replace(' ', 'T')}Z`) + minutes * 60_000));

export function serverDate(utcOffset: number, moment: Date): string {
  const local = new Date(moment.getTime() + utcOffset * 3_600_000);
  return [local.getUTCFullYear(), pad(local.getUTCMonth() + 1), pad(local.getUTCDate())].join('-');
}
