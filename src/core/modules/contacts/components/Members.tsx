import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {ContactRow} from '#/ui-kit/ContactRow';
import {ListSectionHeader} from '#/ui-kit/ListSectionHeader';
import {MoreParticipantsRow} from '#/ui-kit/MoreParticipantsRow';

import {openContact} from '../openContact';

/** A group of this size is shown by its first members and a way to all of them. */
const LARGE_GROUP = 7;
const FIRST = 3;

/** The members of an organisation or household, those who have been there longest first. */
export const Members = ({contactId, componentId}: {contactId: Id; componentId: PageId}) => {
  const ids = useAppSelector(({contacts}) => contacts.relationshipsIdsByContactId[contactId]);
  const byId = useAppSelector(({contacts}) => contacts.relationshipsDataById[contactId]);
  const total = useAppSelector(({contacts}) => contacts.relationshipsTotalCount[contactId] ?? 0);
  if (!ids?.length) return null;

  const members = [...ids].sort((a, b) => Number(a) - Number(b)).map((id) => byId[id]);
  const isLarge = total >= LARGE_GROUP;
  const shown = isLarge ? members.slice(0, FIRST) : members;

  return (
    <>
      <ListSectionHeader title={t('contacts.organization.sectionHeaders.participants')} />
      {shown.map((member, index) => {
        const contactType = member['contact_id_a.contact_type'];
        return (
          <ContactRow
            key={member.id}
            id={member.contact_id_a}
            name={member['contact_id_a.display_name']}
            avatarUrl={member['contact_id_a.image_URL']}
            role={member['relationship_type_id.label_a_b']}
            contactType={{contact_type: contactType}}
            separator={index < shown.length - 1 || shown.length === FIRST}
            onPress={() => openContact(componentId, member.contact_id_a, {contact_type: contactType})}
            testID={`ContactRow.${member.id}`}
          />
        );
      })}
      {isLarge && (
        <MoreParticipantsRow
          text={t('contacts.organization.participantsTitle')}
          ids={members.map((member) => member.contact_id_a)}
          count={total}
          onRowPress={() =>
            void NavigationService.pushScreen(componentId, 'contacts.ContactList', {passProps: {contactId}})
          }
          testID="Organization.allParticipants"
        />
      )}
    </>
  );
};
