import type {Value} from './tables';

const collator = new Intl.Collator('en', {sensitivity: 'base'});
const NUMBER = /^-?\d+(\.\d+)?$/;
const DATE = /^\d{4}-\d\d-\d\d/;

/** Dates are sent with or without separators: "2026-03-01 10:00:00" equals "20260301100000". */
const digits = (date: string): string => date.replace(/\D/g, '').padEnd(14, '0');

/** Compares two stored texts as the site's database does: as dates, as numbers, or otherwise as text, ignoring case. */
export function compare(a: string, b: string): number {
  if (DATE.test(a) || DATE.test(b)) return collator.compare(digits(a), digits(b));
  if (NUMBER.test(a) && NUMBER.test(b)) return Number(a) - Number(b);
  return collator.compare(a, b);
}

interface SortKey {
  field: string;
  descending: boolean;
}

/** Parses a sort option such as "modified_date DESC, id ASC". */
export const parseSort = (sort: string): SortKey[] =>
  sort
    .split(',')
    .map((part) => part.trim().split(/\s+/))
    .filter(([field]) => field)
    .map(([field, direction]) => ({field, descending: /^desc$/i.test(direction ?? '')}));

/** Sorts by several keys, reading each row's values only once. Empty columns come first, as in a database. */
export function sortBy<T>(items: T[], keys: SortKey[], read: (item: T, field: string) => Value | undefined): T[] {
  const textOf = (item: T, key: SortKey) => [read(item, key.field) ?? ''].flat().join(',');
  const keyed = items.map((item) => ({item, values: keys.map((key) => textOf(item, key))}));
  keyed.sort((a, b) => {
    for (const [i, key] of keys.entries()) {
      const order = compare(a.values[i], b.values[i]);
      if (order !== 0) return key.descending ? -order : order;
    }
    return 0;
  });
  return keyed.map(({item}) => item);
}
