import {isRecord} from '#/core/utils/values';

/** The filter and order that a user has chosen for a list. */
export type Choice = {filter: unknown; order?: string};

const NO_IDS: string[] = [];

/** Sorts the fields, since a filter that was restored from storage may have them in another order. */
const filterText = (filter: unknown) =>
  `${JSON.stringify(filter, (_, value) => (isRecord(value) ? Object.fromEntries(Object.entries(value).sort()) : value))} `;

/** The choice as text. The slice stores it with the rows that were fetched for it. */
export const choiceText = ({filter, order = ''}: Choice) => filterText(filter) + order;

type ReadList = {ids: string[]; isLastPage: boolean; isFetching: boolean};

/**
 * The list as shown for the current choice. Rows fetched with another filter are hidden at once, as they would be
 * wrong; the slice keeps them, so that the user can return to that filter offline. Rows in another order are hidden
 * only while they are being fetched in the new one.
 */
export const withChoice = <List extends ReadList>(list: List, choice: Choice, readChoice: string) => {
  const text = choiceText(choice);
  // A list that was never fetched isn't outdated: it is fetched when it is opened.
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
