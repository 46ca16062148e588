/** Parses a sort order from the configuration, such as "receive_date desc". */
export const parseSortFromString = (text: string) => {
  const [sortBy, direction] = text.split(' ');
  return {sortBy, sortAsc: direction !== 'desc'};
};

export const ApiUtils = {parseSortFromString};
