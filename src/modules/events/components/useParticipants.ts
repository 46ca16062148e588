import {useDispatch} from 'react-redux';

import {useRequestStatus} from '#/core/store/useRequestStatus';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {Actions, type ParticipantList} from '../actions';

const NOBODY: string[] = [];

/** One of an event's two lists of participants, and how its reading goes. Each comes whole. */
export const useParticipants = (eventId: Id, list: ParticipantList) => {
  const dispatch = useDispatch();
  const request = Actions.fetchParticipantsByEvent(eventId, list);
  const ids = useAppSelector(({events}) => {
    const event = events.participantsByEventId[eventId];
    const ofList = list === 'participant' ? (event?.foundIds ?? event?.participantIds) : event?.participantByStatusIds;
    return ofList ?? NOBODY;
  });
  const status = useRequestStatus(request);
  return {
    ids,
    isFetching: status === 'inprogress',
    hasFailed: status === 'failed',
    read: () => dispatch(request),
  };
};
