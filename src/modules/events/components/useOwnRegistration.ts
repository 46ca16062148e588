import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';

import {ownRegistrationOf, standingOf, type Standing} from '../registrationState';
import {Selectors} from '../slice';
import type {Event} from '../types';

export type OwnRegistrationState = {
  /** When it was made; empty if the site has no date. */
  date: string;
  standing: Standing;
  /** The status as the site names it. */
  status?: string;
};

/** The user's own registration, or a visitor's that was made on this phone. */
export const useOwnRegistration = (event?: Event): OwnRegistrationState | undefined => {
  const userId = useAppSelector(({auth}) => auth.userId);
  const onThisPhone = useAppSelector(Selectors.publicRegistration(event?.id ?? ''));
  const ticket = useAppSelector(Selectors.ticket(event?.id ?? ''));
  const statuses = useAppSelector(({events}) => events.participantStatuses);
  const offset = useServerOffset();
  if (!event?.['api.Participant.get']) {
    return (
      onThisPhone && {
        date: DateUtils.formatDate(onThisPhone.regDate, 'L, LT'),
        standing: standingOf(onThisPhone.statusId, statuses),
        status: ticket?.participant_status_name,
      }
    );
  }
  const registration = ownRegistrationOf(event, userId);
  return (
    registration && {
      date: DateUtils.formatDateFromServer(registration.participant_register_date, 'L, LT', offset),
      standing: standingOf(registration.participant_status_id, statuses),
      status: registration.participant_status,
    }
  );
};
