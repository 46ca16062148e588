/** An entry by a name that came from outside: `constructor` and the like, which every record inherits, are no entries. */
export const lookUp = <T>(table: Record<string, T> | undefined, name: string | undefined): T | undefined =>
  table && name !== undefined && Object.hasOwn(table, name) ? table[name] : undefined;
