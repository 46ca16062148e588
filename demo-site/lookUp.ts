/** Returns the entry for a name from outside, but not what every object inherits, such as `constructor`. */
export const lookUp = <T>(table: Record<string, T> | undefined, name: string | undefined): T | undefined =>
  table && name !== undefined && Object.hasOwn(table, name) ? table[name] : undefined;
