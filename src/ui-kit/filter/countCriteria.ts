/** Whether a value narrows the list: not if it is empty, 0 for a date, false, or an object with only such values. */
const narrows = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.values(value).some(narrows) : Boolean(value);

/** Returns how many of a filter's fields narrow the list. */
export const countCriteria = (filter: object) => Object.values(filter).filter(narrows).length;
