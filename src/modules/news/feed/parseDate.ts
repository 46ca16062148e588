import dayjs, {type Dayjs} from 'dayjs';

/** `Tue, 5 Jan 2027 10:00:00 +0100`, with or without weekday and seconds. */
const MAIL_DATE = /(\d{1,2})\s+([a-z]{3})[a-z]*\s+(\d{4}|\d{2})\s+(\d{1,2}):(\d{2})(?::(\d{2}))?\s*([+-]\d{4}|[a-z]*)/i;
const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];
/** Hours east of UTC. Any other name is read as UTC. */
const ZONES: Record<string, number> = {
  EST: -5,
  EDT: -4,
  CST: -6,
  CDT: -5,
  MST: -7,
  MDT: -6,
  PST: -8,
  PDT: -7,
  CET: 1,
  CEST: 2,
  EET: 2,
  EEST: 3,
};

const minutesEast = (zone: string) => {
  if (!/^[+-]/.test(zone)) return (ZONES[zone.toUpperCase()] ?? 0) * 60;
  const minutes = Number(zone.slice(1, 3)) * 60 + Number(zone.slice(3));
  return zone.startsWith('-') ? -minutes : minutes;
};

/** RSS uses the date format of e-mails, which phones' engines only parse in part. Atom and Dublin Core use ISO 8601. */
export const parseDate = (text: string): Dayjs => {
  const [, day, month, year, hours, minutes, seconds = '0', zone] = MAIL_DATE.exec(text) ?? [];
  const monthIndex = MONTHS.indexOf(month?.toLowerCase());
  if (monthIndex < 0) return dayjs(text || null);
  const fullYear = Number(year) + (year.length === 2 ? 2000 : 0);
  const time = Date.UTC(fullYear, monthIndex, Number(day), Number(hours), Number(minutes), Number(seconds));
  return dayjs(time - minutesEast(zone) * 60_000);
};
