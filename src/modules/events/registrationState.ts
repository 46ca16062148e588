import {DateUtils} from '#/core/utils/DateUtils';
import {isSet, sameId, type Id} from '#/core/utils/values';

import {DOOR_STATUSES, STATUS, type Event, type OwnRegistration, type ParticipantStatus} from './types';

/** Returns the user's registration that was fetched with the event. */
export const ownRegistrationOf = (event: Event | undefined, userId: Id): OwnRegistration | undefined =>
  event?.['api.Participant.get']?.values?.find(({contact_id}) => sameId(contact_id, userId));

/** Whether participants have a place, still have to pay for it, or are waiting for the organisers. */
export type Standing = 'confirmed' | 'unpaid' | 'waiting';

/** Returns what a status means to the participant. Without a status their place is confirmed. */
export const standingOf = (statusId: Id = '', statuses: ParticipantStatus[] = []): Standing => {
  if (!isSet(statusId) || Object.hasOwn(DOOR_STATUSES, statusId)) return 'confirmed';
  // Sites have several statuses for an open payment; the app itself only sets `payLater`.
  const name = statuses.find(({id}) => sameId(id, statusId))?.name ?? '';
  return sameId(statusId, STATUS.payLater) || name.startsWith('Pending') ? 'unpaid' : 'waiting';
};

/** Whether all places are taken; never for an event without a limit. */
export const isFull = ({max_participants, registered_participants_count}: Event): boolean =>
  isSet(max_participants) && Number(registered_participants_count ?? 0) >= Number(max_participants);

/** Whether people can register now. A missing date is no limit. */
export const isOpenForRegistration = (event: Event): boolean => {
  const {is_online_registration, registration_start_date, registration_end_date} = event;
  const start = DateUtils.timestampFromServerDate(registration_start_date);
  const end = DateUtils.timestampFromServerDate(registration_end_date) || Infinity;
  return isSet(is_online_registration) && start <= Date.now() && Date.now() <= end;
};
