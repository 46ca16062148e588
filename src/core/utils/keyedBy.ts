import type {Id} from './values';

/** Records by one of their fields; what lacks it is left out. */
export const keyedBy = <T extends object>(records: readonly T[], field: keyof T): Record<string, T> => {
  const byField: Record<string, T> = {};
  for (const record of records) {
    const key = record[field];
    if (key !== undefined && key !== null && key !== '') byField[String(key)] = record;
  }
  return byField;
};

/** `held` with what newer records tell. What they leave out, as rows of lists do, stays as it is known. */
export const withNewer = <T extends {id: Id}>(held: Record<string, T>, records: readonly T[]): Record<string, T> => {
  const next = {...held};
  for (const record of records) next[record.id] = {...next[record.id], ...record};
  return next;
};

/** `records` but for the one under that key. */
export const withoutKey = <T>(records: Record<string, T>, key: Id): Record<string, T> => {
  const {[key]: _gone, ...others} = records;
  return others;
};
