export type Id = number | string;

/** A flag of the server: it arrives as 1, "1" or true, and as 0, "0", false, an empty text or not at all. */
export const isSet = (value: unknown): boolean => Boolean(value) && value !== '0';

/** The server sends ids as text or as number; two missing ids are not the same one. */
export const sameId = (a: unknown, b: unknown): boolean => isId(a) && isId(b) && String(a) === String(b);

export const isId = (value: unknown): value is Id =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');

export type AnyRecord = Record<string, any>;

/** A JSON object, as opposed to a list, a plain value or nothing. */
export const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What of a record has a value. */
export const given = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<T>;
