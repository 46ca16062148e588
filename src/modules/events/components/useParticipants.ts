import {useDispatch} from 'react-redux';

import {useRequestStatus} from '#/core/store/useRequestStatus';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {Actions, requestKeys, type ParticipantList} from '../actions';

const NOBODY: string[] = [];

/** One of an event's two lists of participants, and how its reading goes. Each comes whole. */
export const useParticipants = (eventId: Id, list: ParticipantList) => {
  const dispatch = useDispatch();
  const ids = useAppSelector(({events}) => {
    const event = events.participantsByEventId[eventId];
    return (list === 'participant' ? event?.participantIds : event?.participantByStatusIds) ?? NOBODY;
  });
  const status = useRequestStatus(requestKeys.fetchParticipants(eventId, list));
  return {
    ids,
    isFetching: status === 'inprogress',
    hasFailed: status === 'failed',
    read: () => dispatch(Actions.fetchParticipantsByEvent(eventId, list)),
  };
};
