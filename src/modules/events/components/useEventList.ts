import {useList, type ShownList} from '#/core/store/listIn';
import {withIds} from '#/core/store/pagedList';

import {eventLists} from '../slice';
import {partsOf} from '../slice/state';
import type {EventListKey} from '../types';

/** Returns an event list for `ListScreen`, joining the two parts that some lists have. */
export const useEventList = (key: EventListKey): ShownList => {
  const [, secondKey] = partsOf(key);
  const first = useList(eventLists, key);
  const second = useList(eventLists, secondKey ?? key);
  if (!secondKey) return first;
  return {
    ids: withIds(first.ids, second.ids),
    isLastPage: first.isLastPage && second.isLastPage,
    isFetching: first.isFetching || second.isFetching,
    hasFailed: first.hasFailed || second.hasFailed,
  };
};
