export type Id = number | string;

/** Whether a flag of the server is set: 1, "1" or true. Otherwise it is 0, "0", false, an empty text or missing. */
export const isSet = (value: unknown): boolean => Boolean(value) && value !== '0';

/** Whether two ids are the same, whether they are sent as text or as number. Missing ids are never the same. */
export const sameId = (a: unknown, b: unknown): boolean => isId(a) && isId(b) && String(a) === String(b);

export const isId = (value: unknown): value is Id =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

export type AnyRecord = Record<string, any>;

/** A JSON object, as opposed to a list, a plain value or nothing. */
export const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Returns the fields of a record that have a value. */
export const given = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<T>;
