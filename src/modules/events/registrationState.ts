import {DateUtils} from '#/core/utils/DateUtils';
import {isSet, sameId, type Id} from '#/core/utils/values';

import {DOOR_STATUSES, STATUS, type Event, type OwnRegistration, type ParticipantStatus} from './types';

/** As the site told it with the event. */
export const ownRegistrationOf = (event: Event | undefined, userId: Id): OwnRegistration | undefined =>
  event?.['api.Participant.get']?.values?.find(({contact_id}) => sameId(contact_id, userId));

/** They have a place, are still to pay for it, or wait for the organisers. */
export type Standing = 'confirmed' | 'unpaid' | 'waiting';

/** What a status means to who has it. Where the site tells none there is nothing to wait for. */
export const standingOf = (statusId: Id = '', statuses: ParticipantStatus[] = []): Standing => {
  if (!isSet(statusId) || Object.hasOwn(DOOR_STATUSES, statusId)) return 'confirmed';
  // Sites have several for an open payment, of which the app itself gives one only.
  const name = statuses.find(({id}) => sameId(id, statusId))?.name ?? '';
  return sameId(statusId, STATUS.payLater) || name.startsWith('Pending') ? 'unpaid' : 'waiting';
};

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
