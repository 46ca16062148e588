import {shallowEqual} from 'react-redux';

import {idsOf} from '#/core/store/pagedList';
import type {ReducerBuilder} from '#/core/store/plainReducer';
import type {Id} from '#/core/utils/values';
import {keyedBy} from '#/core/utils/keyedBy';

import {Actions} from '../actions';
import {DOOR_STATUSES, type EventParticipants, type Participant} from '../types';
import {PARTICIPANT_INITIAL_FILTER, type EventsState} from './state';

/** Behind the leading ids that are lower: a list in ascending order stays so. */
const withIdInOrder = (ids: string[], id: string) => {
  const position = ids.findIndex((held) => Number(held) >= Number(id));
  const end = position < 0 ? ids.length : position;
  return [...ids.slice(0, end), id, ...ids.slice(end)];
};

const NOBODY: EventParticipants = {participants: {}, participantIds: [], participantByStatusIds: []};

/** Changes what is known of an event's participants, or begins with them. */
export const withParticipants = (
  state: EventsState,
  eventId: Id,
  changes: Partial<EventParticipants>,
): EventsState => ({
  ...state,
  participantsByEventId: {
    ...state.participantsByEventId,
    [eventId]: {...(state.participantsByEventId[eventId] ?? NOBODY), ...changes},
  },
});

export const addParticipantCases = (builder: ReducerBuilder<EventsState>) =>
  builder
    .addCase(
      Actions.fetchParticipantsByEventSuccess,
      (state, {payload: {eventId, participants, actionName, found}}) => {
        const idField = participants[0]?.participant_id ? 'participant_id' : 'id';
        const ids = idsOf(participants, idField);
        const isForDoor = ({participant_status_id: id = ''}: Participant) => Object.hasOwn(DOOR_STATUSES, id);
        return withParticipants(state, eventId, {
          participants: {
            ...state.participantsByEventId[eventId]?.participants,
            ...keyedBy([...participants, ...(found ?? [])], idField),
          },
          ...(actionName === 'participantByStatus'
            ? {participantByStatusIds: ids}
            : {
                participantIds: ids,
                foundIds: found && idsOf(found, idField),
                // The door's list then shows at once.
                participantByStatusIds: idsOf(participants.filter(isForDoor), idField),
              }),
        });
      },
    )
    .addCase(Actions.updateParticipantSuccess, (state, {data}) => {
      const {event_id: eventId = '', participant_id, id = participant_id} = data;
      const event = state.participantsByEventId[eventId];
      if (!event || !id) return state;
      // A record that is read by itself lacks some of what rows have, such as the ticket's token.
      const held = event.participants[id];
      const participant = {...held, ...data};
      const ids = event.participantByStatusIds;
      const isForDoor = Object.hasOwn(DOOR_STATUSES, participant.participant_status_id ?? '');
      const isThere = ids.includes(String(id));
      if (isForDoor === isThere && held && shallowEqual(held, participant)) return state;
      return withParticipants(state, eventId, {
        participants: {...event.participants, [id]: participant},
        ...(isForDoor && !isThere && {participantByStatusIds: withIdInOrder(ids, String(id))}),
        ...(!isForDoor && isThere && {participantByStatusIds: ids.filter((other) => other !== String(id))}),
      });
    })

    .addCase(Actions.applyParticipantFilter, (state, {data}) => ({
      ...state,
      useParticipantFilter: true,
      participantFilter: data,
    }))
    .addCase(Actions.clearParticipantFilter, (state) => ({
      ...state,
      useParticipantFilter: false,
      participantFilter: PARTICIPANT_INITIAL_FILTER,
    }))
    .addCase(Actions.setSortBy, (state, {sortBy}) => ({...state, sortBy}))
    .addCase(Actions.fetchParticipantStatusesSuccess, (state, {data}) => ({...state, participantStatuses: data}))
    .addCase(Actions.fetchParticipantRolesSuccess, (state, {allRoles}) => ({
      ...state,
      participantRolesByValue: keyedBy(allRoles, 'value'),
    }));
