import {idsOf} from '#/core/store/pagedList';
import type {ReducerBuilder} from '#/core/store/plainReducer';
import {keyedBy} from '#/core/utils/keyedBy';

import {Actions} from '../actions';
import {DOOR_STATUSES} from '../types';
import {withEvent} from './lists';
import {PARTICIPANT_INITIAL_FILTER, type EventsState} from './state';

/** Behind the leading ids that are lower: a list in ascending order stays so. */
const withIdInOrder = (ids: string[], id: string) => {
  const position = ids.findIndex((held) => Number(held) >= Number(id));
  const end = position < 0 ? ids.length : position;
  return [...ids.slice(0, end), id, ...ids.slice(end)];
};

export const addParticipantCases = (builder: ReducerBuilder<EventsState>) =>
  builder
    .addCase(Actions.fetchParticipantsByEventSuccess, (state, {payload: {eventId, participants, actionName}}) => {
      const idField = participants[0]?.participant_id ? 'participant_id' : 'id';
      const ids = idsOf(participants, idField);
      return withEvent(state, eventId, {
        participants: {...state.eventsById[eventId]?.participants, ...keyedBy(participants, idField)},
        ...(actionName === 'participantByStatus' ? {participantByStatusIds: ids} : {participantIds: ids}),
      });
    })
    .addCase(Actions.updateParticipantSuccess, (state, {data}) => {
      const id = String(data.participant_id ?? data.id);
      const event = state.eventsById[data.event_id ?? ''];
      if (!event) return state;
      // A record that is read by itself lacks some of what rows have, such as the ticket's token.
      const participant = {...event.participants?.[id], ...data};
      const ids = event.participantByStatusIds ?? [];
      const isForDoor = Object.values(DOOR_STATUSES).includes(participant.participant_status ?? '');
      const isThere = ids.includes(id);
      return withEvent(state, data.event_id!, {
        participants: {...event.participants, [id]: participant},
        ...(isForDoor && !isThere && {participantByStatusIds: withIdInOrder(ids, id)}),
        ...(!isForDoor && isThere && {participantByStatusIds: ids.filter((held) => held !== id)}),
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
