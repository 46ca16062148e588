import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {useServerOffset} from '#/ui-kit/useServerOffset';

import {ownRegistrationOf, standingOf, type Standing} from '../registrationState';
import {Selectors} from '../slice';
import type {Event} from '../types';

export type OwnRegistrationState = {
  /** When it was made; empty where the site has no date. */
  date: string;
  standing: Standing;
  /** In the site's words. */
  status?: string;
};

/** How the user takes part, or a visitor by what they have registered for on this phone. */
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
