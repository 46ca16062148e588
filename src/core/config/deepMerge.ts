const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Merges `over` into a copy of `under`, records field by field. Other values, including lists, are replaced. */
export const deepMerge = <T extends object>(over: Partial<T>, under: T): T => {
  const merged = {...under} as Record<string, unknown>;
  for (const [key, value] of Object.entries(over)) {
    const current = merged[key];
    merged[key] = isRecord(value) && isRecord(current) ? deepMerge(value, current) : value;
  }
  return merged as T;
};
