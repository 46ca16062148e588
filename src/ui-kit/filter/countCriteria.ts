/** How many of a filter's fields narrow the list: empty texts and lists don't. */
export const countCriteria = (filter: object) => Object.values(filter).filter((value) => String(value) !== '').length;
