import {isRecord} from '#/core/utils/values';

/** What the site is asked for in a list, where users can choose. */
export type Choice = {filter: unknown; order?: string};

const NO_IDS: string[] = [];

/** The same for equal filters: one that was stored has its fields in another order. */
const filterText = (filter: unknown) =>
  `${JSON.stringify(filter, (_, value) => (isRecord(value) ? Object.fromEntries(Object.entries(value).sort()) : value))} `;

/** For the slice, which keeps with its rows the choice that they were read with. */
export const choiceText = ({filter, order = ''}: Choice) => filterText(filter) + order;

type ReadList = {ids: string[]; isLastPage: boolean; isFetching: boolean};

/**
 * A list as it is shown after the user has chosen. Nobody must take the rows of another filter for what was asked for, so
 * they go at once; the slice keeps them, for who goes back to them without a connection. Rows in another order are right:
 * they only make way while they are read in the new one.
 */
export const withChoice = <List extends ReadList>(list: List, choice: Choice, readChoice: string) => {
  const text = choiceText(choice);
  // What nobody has asked for yet is read when it is opened.
  const isOutdated = readChoice !== '' && readChoice !== text;
  const isHidden = isOutdated && (list.isFetching || !readChoice.startsWith(filterText(choice.filter)));
  return {
    ...list,
    ids: isHidden ? NO_IDS : list.ids,
    isLastPage: list.isLastPage && !isOutdated,
    choice: text,
    isOutdated,
  };
};
