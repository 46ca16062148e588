import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {ListScreen} from '#/ui-kit/ListScreen';

import {Actions} from '../actions';
import {MemberRow} from '../components/MemberRow';

const NONE: string[] = [];

/** All members of an organisation or household. */
export default function ContactList({componentId, contactId}: ScreenProps & {contactId: Id}) {
  const dispatch = useDispatch();
  const ids = useAppSelector(({contacts}) => contacts.relationshipsIdsByContactId[contactId] ?? NONE);
  const isFetching = useAppSelector(({contacts}) => contacts.fetchRelationshipsInProgress);
  const isLastPage = useAppSelector(({contacts}) => contacts.relationshipsListLastPageLoaded[contactId] ?? false);
  const hasFailed = useAppSelector(({contacts}) => contacts.relationshipsFailed);
  const fetchPage = (reset: boolean) => dispatch(Actions.fetchOrganizationRelationships(contactId, reset));
  useFirstAppear(() => fetchPage(true));

  return (
    <ListScreen
      testID="ContactList"
      ids={ids}
      renderRow={(id) => <MemberRow componentId={componentId} contactId={contactId} id={id} />}
      isFetching={isFetching}
      isLastPage={isLastPage}
      hasFailed={hasFailed}
      fetchPage={fetchPage}
      reread={() => fetchPage(true)}
      waitsForScroll
      empty={<EmptyScreenState svg="error" />}
    />
  );
}
