/** Empty texts and lists, 0 for a date and an unticked mark leave things as they are; so does a group of only such. */
const narrows = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.values(value).some(narrows) : Boolean(value);

/** How many of a filter's fields narrow the list. */
export const countCriteria = (filter: object) => Object.values(filter).filter(narrows).length;
