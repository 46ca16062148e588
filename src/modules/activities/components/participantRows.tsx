import {t} from '#/core/i18n/t';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {openContact} from '#/modules/contacts';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {ContactRow} from '#/ui-kit/contact/ContactRow';

import {idsIn} from '../participants';
import type {Activity} from '../types';

/** Returns a row for each of an activity's creator, assignees and targets, with their role. */
export const participantRows = (activity: Activity, componentId: PageId) => {
  const {source_contact_id, assignee_contact_id, target_contact_id} = activity;
  const isKnown = assignee_contact_id !== undefined && target_contact_id !== undefined;
  const roles: [role: string, ids: Id[]][] = [
    [t('activities.details.createdByContact'), idsIn(source_contact_id)],
    [t('activities.details.assigneeContacts'), isKnown ? idsIn(assignee_contact_id) : []],
    [t('activities.details.targetContacts'), isKnown ? idsIn(target_contact_id) : []],
  ];
  return roles.flatMap(([role, ids]) =>
    ids.map((id) => <Participant key={`${role} ${id}`} id={id} role={role} componentId={componentId} />),
  );
};

const Participant = ({id, role, componentId}: {id: Id; role: string; componentId: PageId}) => {
  const contact = useAppSelector(ContactsSelectors.contact(id));
  return contact ? (
    <ContactRow
      id={id}
      name={contact.display_name}
      avatarUrl={contact.image_URL}
      contactType={contact}
      role={role}
      onPress={() => openContact(componentId, id, contact)}
      testID={`ActivityDetails.participant.${id}`}
    />
  ) : null;
};
