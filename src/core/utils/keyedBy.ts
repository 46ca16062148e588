import type {Id} from './values';

/** Returns a map of the records by one of their fields. Records without it are left out. */
export const keyedBy = <T extends object>(records: readonly T[], field: keyof T): Record<string, T> => {
  const byField: Record<string, T> = {};
  for (const record of records) {
    const key = record[field];
    if (key !== undefined && key !== null && key !== '') byField[String(key)] = record;
  }
  return byField;
};

/** Adds newer records to `stored`. Fields that they lack, as the rows of lists often do, keep their old values. */
export const withNewer = <T extends {id: Id}>(stored: Record<string, T>, records: readonly T[]): Record<string, T> => {
  const next = {...stored};
  for (const record of records) next[record.id] = {...next[record.id], ...record};
  return next;
};

export const withoutKey = <T>(records: Record<string, T>, key: Id): Record<string, T> => {
  const {[key]: _gone, ...others} = records;
  return others;
};
