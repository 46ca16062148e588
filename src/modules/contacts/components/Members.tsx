import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {MoreParticipantsRow} from '#/ui-kit/contact/MoreParticipantsRow';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';

import {MemberRow} from './MemberRow';

/** A group of this size only shows its first members, and a button for all of them. */
const LARGE_GROUP = 7;
const FIRST = 3;

/** The members of an organisation or household, oldest relationship first. */
export const Members = ({contactId, componentId}: {contactId: Id; componentId: PageId}) => {
  const ids = useAppSelector(({contacts}) => contacts.relationshipsIdsByContactId[contactId]);
  const byId = useAppSelector(({contacts}) => contacts.relationshipsDataById[contactId]);
  const total = useAppSelector(({contacts}) => contacts.relationshipsTotalCount[contactId] ?? 0);
  if (!ids?.length) return null;

  const sorted = [...ids].sort((a, b) => Number(a) - Number(b));
  const isLarge = total >= LARGE_GROUP;
  const shown = isLarge ? sorted.slice(0, FIRST) : sorted;

  return (
    <>
      <ListSectionHeader title={t('contacts.organization.sectionHeaders.participants')} />
      {shown.map((id) => (
        <MemberRow key={id} componentId={componentId} contactId={contactId} id={id} separator />
      ))}
      {isLarge && (
        <MoreParticipantsRow
          text={t('contacts.organization.participantsTitle')}
          ids={sorted.map((id) => byId[id].contact_id_a)}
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
