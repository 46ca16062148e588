import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {ContactRow} from '#/ui-kit/contact/ContactRow';

import {openContact} from '../openContact';

type MemberRowProps = {
  /** The screen from which the member's page is opened. */
  componentId: PageId;
  /** The organisation or household. */
  contactId: Id;
  /** Id of the relationship between member and organisation. */
  id: string;
  separator?: boolean;
};

/** A member of an organisation or household. */
export const MemberRow = ({componentId, contactId, id, separator = false}: MemberRowProps) => {
  const member = useAppSelector(({contacts}) => contacts.relationshipsDataById[contactId]?.[id]);
  if (!member) return null;
  const kind = {contact_type: member['contact_id_a.contact_type']};
  return (
    <ContactRow
      id={member.contact_id_a}
      name={member['contact_id_a.display_name']}
      avatarUrl={member['contact_id_a.image_URL']}
      role={member['relationship_type_id.label_a_b']}
      contactType={kind}
      separator={separator}
      onPress={() => openContact(componentId, member.contact_id_a, kind)}
      testID={`ContactRow.${id}`}
    />
  );
};
