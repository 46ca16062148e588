import {shallowEqual, useDispatch} from 'react-redux';

import {withChoice} from '#/core/store/choice';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import type {Id} from '#/core/utils/values';

import {Actions, type ParticipantList} from '../actions';
import {participantsChoice} from '../slice/participants';

const NOBODY: string[] = [];

/** One of an event's two lists of participants, fetched as a whole, with the state of its request. */
export const useParticipants = (eventId: Id, list: ParticipantList) => {
  const dispatch = useDispatch();
  const request = Actions.fetchParticipantsByEvent(eventId, list);
  const status = useRequestStatus(request);
  const shown = useAppSelector(({events}) => {
    const {
      foundIds,
      participantIds,
      participantByStatusIds,
      readChoice = '',
    } = events.participantsByEventId[eventId] ?? {};
    const state = {isFetching: status === 'inprogress', isLastPage: true};
    if (list === 'participantByStatus') return {...state, ids: participantByStatusIds ?? NOBODY};
    return withChoice({...state, ids: foundIds ?? participantIds ?? NOBODY}, participantsChoice(events), readChoice);
  }, shallowEqual);
  return {...shown, hasFailed: status === 'failed', refetch: () => dispatch(request)};
};
