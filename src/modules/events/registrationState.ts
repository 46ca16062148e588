import {DateUtils} from '#/core/utils/DateUtils';
import {isSet} from '#/core/utils/values';

import type {Event} from './types';

/** An event without a limit never is. */
export const isFull = ({max_participants, registered_participants_count}: Event): boolean =>
  isSet(max_participants) && Number(registered_participants_count ?? 0) >= Number(max_participants);

/** Whether people can register now. A missing date is no limit. */
export const isOpenForRegistration = (event: Event): boolean => {
  const {is_online_registration, registration_start_date, registration_end_date} = event;
  const start = DateUtils.timestampFromServerDate(registration_start_date);
  const end = DateUtils.timestampFromServerDate(registration_end_date) || Infinity;
  return isSet(is_online_registration) && start <= Date.now() && Date.now() <= end;
};

/** How many take part. While the list of them is filtered it tells nothing about that, but the site counts them too. */
export const countParticipants = (event: Event, isFiltered: boolean): number =>
  isFiltered ? Number(event.registered_participants_count ?? 0) : (event.participantIds?.length ?? 0);

/** How many people can still be registered; Infinity without a limit. */
export const placesLeft = (event: Event | undefined, isFiltered: boolean): number =>
  event && isSet(event.max_participants)
    ? Number(event.max_participants) - countParticipants(event, isFiltered)
    : Infinity;
