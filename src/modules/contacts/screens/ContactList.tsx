import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import type {Id} from '#/core/utils/values';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {MemberRow} from '../components/MemberRow';
import {lists} from '../slice';

/** All members of an organisation or household. */
export default function ContactList({componentId, contactId}: ScreenProps & {contactId: Id}) {
  const dispatch = useDispatch();
  const list = useList(lists.members, String(contactId));
  const fetchPage = (reset: boolean) => dispatch(Actions.fetchOrganizationRelationships(contactId, reset));
  useFirstAppear(() => fetchPage(true));

  return (
    <ListScreen
      testID="ContactList"
      {...list}
      renderRow={(id) => <MemberRow componentId={componentId} contactId={contactId} id={id} />}
      fetchPage={fetchPage}
      refetch={() => dispatch(Actions.refetchOrganizationRelationships(contactId))}
      refetchesAfterWrites
      empty={<EmptyScreenState svg="error" />}
    />
  );
}
