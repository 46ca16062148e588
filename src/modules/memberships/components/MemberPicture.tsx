import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {showContact} from '#/modules/contacts';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {familyNameFirst} from '#/ui-kit/contact/contactName';
import {Touchable} from '#/ui-kit/Touchable';

import type {Membership} from '../types';

export const nameOfMember = (membership: Membership) =>
  familyNameFirst(
    membership['contact_id.first_name'],
    membership['contact_id.last_name'],
    membership['contact_id.display_name'],
  );

/** The member's picture. A press opens the member's page. */
export const MemberPicture = ({membership}: {membership: Membership}) => {
  const {contact_id: contactId, 'contact_id.contact_type': contact_type = 'Individual'} = membership;
  return (
    <Touchable
      borderless
      onPress={contactId ? () => showContact(contactId, {contact_type}) : undefined}
      accessibilityLabel={nameOfMember(membership)}
      testID={`MemberPicture.${membership.id}`}
    >
      <ContactAvatar
        address={membership['contact_id.image_URL']}
        placeholder={QuilleryUtils.getContactImage(contact_type)}
        size={50}
      />
    </Touchable>
  );
};
