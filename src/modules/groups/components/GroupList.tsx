import type {ReactElement, ReactNode} from 'react';

import {idsOf} from '#/core/store/pagedList';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {keyedBy} from '#/core/utils/keyedBy';
import type {Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {useWholeList} from '#/ui-kit/lists/useWholeList';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {GroupContact, GroupListKey} from '../types';

type GroupListProps = {
  contactId: Id;
  listKey: GroupListKey;
  renderRow: (group: GroupContact) => ReactElement;
  /** Shown above the groups, even if there are none. */
  top?: ReactNode;
  emptyTitle: string;
  testID: string;
};

/** One of a contact's lists of groups. */
export const GroupList = ({contactId, listKey, renderRow, top, emptyTitle, testID}: GroupListProps) => {
  const groups = useAppSelector(Selectors.groupsOf(contactId, listKey));
  const list = useWholeList(Actions.fetchGroups(contactId, listKey));
  const isAdding = useRequestStatus(Actions.addCheckedGroups(contactId, [])) === 'inprogress';

  const byId = keyedBy(groups, 'id');
  return (
    <ListScreen
      testID={testID}
      {...list}
      isFetching={list.isFetching || isAdding}
      ids={idsOf(groups)}
      renderRow={(id) => renderRow(byId[id])}
      refetchesAfterWrites
      top={top}
      empty={
        <Container testID={`${testID}.EmptyScreen`}>
          {top}
          <EmptyScreenState svg="searchEmpty" title={emptyTitle} onRetryPress={list.refetch} />
        </Container>
      }
    />
  );
};
