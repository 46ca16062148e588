import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {sameId} from '#/core/utils/values';
import {useServerOffset} from '#/ui-kit/useServerOffset';

import {isConfirmed, ownRegistrationOf} from '../registrationState';
import {Selectors} from '../slice';
import {STATUS, type Event} from '../types';

export type OwnRegistrationState = {
  /** When it was made; empty where the site has no date. */
  date: string;
  hasPlace: boolean;
  isUnpaid: boolean;
  /** In the site's words. */
  status?: string;
};

/** How the user takes part, or a visitor by what they have registered for on this phone. */
export const useOwnRegistration = (event?: Event): OwnRegistrationState | undefined => {
  const userId = useAppSelector(({auth}) => auth.userId);
  const onThisPhone = useAppSelector(Selectors.publicRegistration(event?.id ?? ''));
  const ticket = useAppSelector(Selectors.ticket(event?.id ?? ''));
  const offset = useServerOffset();
  if (!event?.['api.Participant.get']) {
    return (
      onThisPhone && {
        date: DateUtils.formatDate(onThisPhone.regDate, 'L, LT'),
        hasPlace: isConfirmed(onThisPhone.statusId),
        isUnpaid: sameId(onThisPhone.statusId, STATUS.payLater),
        status: ticket?.participant_status_name,
      }
    );
  }
  const registration = ownRegistrationOf(event, userId);
  return (
    registration && {
      date: DateUtils.formatDateFromServer(registration.participant_register_date, 'L, LT', offset),
      hasPlace: isConfirmed(registration.participant_status_id),
      isUnpaid: sameId(registration.participant_status_id, STATUS.payLater),
      status: registration.participant_status,
    }
  );
};
