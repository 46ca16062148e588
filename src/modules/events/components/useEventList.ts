import {useList, type ShownList} from '#/core/store/listIn';
import {withIds} from '#/core/store/pagedList';

import {eventLists} from '../slice';
import {partsOf} from '../slice/state';
import type {EventListKey} from '../types';

/** A list of events as `ListScreen` takes it, whether the site answers it in one read or in two. */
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
