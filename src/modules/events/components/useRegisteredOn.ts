import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {useServerOffset} from '#/ui-kit/useServerOffset';

import {ownRegistrationOf} from '../registrationState';
import {Selectors} from '../slice';
import type {Event} from '../types';

/** When the user registered, or a visitor on this phone. Empty where the site has no date, undefined for who hasn't. */
export const useRegisteredOn = (event?: Event): string | undefined => {
  const userId = useAppSelector(({auth}) => auth.userId);
  const onThisPhone = useAppSelector(Selectors.publicRegistration(event?.id ?? ''));
  const offset = useServerOffset();
  if (!event?.['api.Participant.get']) return onThisPhone && DateUtils.formatDate(onThisPhone.regDate, 'L, LT');
  const registration = ownRegistrationOf(event, userId);
  return registration && DateUtils.formatDateFromServer(registration.participant_register_date, 'L, LT', offset);
};
