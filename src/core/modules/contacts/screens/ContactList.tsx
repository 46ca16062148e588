import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {ContactRow} from '#/ui-kit/ContactRow';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {ListScreen} from '#/ui-kit/ListScreen';

import {Actions} from '../actions';
import {openContact} from '../openContact';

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

type MemberRowProps = {componentId: PageId; contactId: Id; id: string};

const MemberRow = ({componentId, contactId, id}: MemberRowProps) => {
  const member = useAppSelector(({contacts}) => contacts.relationshipsDataById[contactId]?.[id]);
  if (!member) return null;
  const contactType = member['contact_id_a.contact_type'];
  return (
    <ContactRow
      id={id}
      name={member['contact_id_a.display_name']}
      avatarUrl={member['contact_id_a.image_URL']}
      role={member['relationship_type_id.label_a_b']}
      contactType={contactType}
      separator={false}
      onPress={() => openContact(componentId, member.contact_id_a, {contact_type: contactType})}
      testID={`ContactRow.${id}`}
    />
  );
};
