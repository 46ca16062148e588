import {shallowEqual} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {choiceText} from '#/core/store/choice';
import {idsOf} from '#/core/store/pagedList';
import type {ReducerBuilder} from '#/core/store/plainReducer';
import {keyedBy} from '#/core/utils/keyedBy';
import type {Id} from '#/core/utils/values';

import {Actions} from '../actions';
import {DOOR_STATUSES, type EventParticipants, type Participant} from '../types';
import {PARTICIPANT_INITIAL_FILTER, type EventsState} from './state';

/** Inserts the id so that a list in ascending order stays sorted. */
const withIdInOrder = (ids: string[], id: string) => {
  const position = ids.findIndex((stored) => Number(stored) >= Number(id));
  const end = position < 0 ? ids.length : position;
  return [...ids.slice(0, end), id, ...ids.slice(end)];
};

const NOBODY: EventParticipants = {participants: {}, participantIds: [], participantByStatusIds: []};

/** Updates an event's participants, adding an entry for the event if there is none. */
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

/** List rows have both ids, or one of them. */
const idFieldOf = ([first]: readonly Participant[]) => (first?.participant_id ? 'participant_id' : 'id');

const withRows = (
  state: EventsState,
  eventId: Id,
  rows: readonly Participant[],
  lists: Partial<EventParticipants> = {},
) => {
  const known = state.participantsByEventId[eventId]?.participants;
  return withParticipants(state, eventId, {participants: {...known, ...keyedBy(rows, idFieldOf(rows))}, ...lists});
};

/**
 * The chosen order of participants, or the default. The event's page already fetches them in this order, so that their
 * list can show them at once.
 */
export const participantOrder = ({sortBy}: EventsState): string =>
  sortBy || AppConfig.events.sortOptions.participants[0].value;

/** The filter and order chosen for the participant list. The check-in list isn't filtered. */
export const participantsChoice = (state: EventsState) => ({
  filter: state.useParticipantFilter && state.participantFilter,
  order: participantOrder(state),
});

const isForDoor = ({participant_status_id: id = ''}: Participant) => Object.hasOwn(DOOR_STATUSES, id);

export const addParticipantCases = (builder: ReducerBuilder<EventsState>) =>
  builder
    .addCase(
      Actions.fetchParticipantsByEventSuccess,
      (state, {payload: {eventId, participants, actionName, found}}) => {
        const idField = idFieldOf(participants);
        const ids = idsOf(participants, idField);
        if (actionName === 'participantByStatus') {
          return withRows(state, eventId, participants, {participantByStatusIds: ids});
        }
        return withRows(state, eventId, [...participants, ...(found ?? [])], {
          participantIds: ids,
          foundIds: found && idsOf(found, idField),
          readChoice: choiceText(participantsChoice(state)),
          // Lets the check-in list show immediately.
          participantByStatusIds: idsOf(participants.filter(isForDoor), idField),
        });
      },
    )
    .addCase(Actions.fetchParticipantsListSuccess, (state, {payload: {eventId, data}}) =>
      withRows(state, eventId, data),
    )
    .addCase(Actions.updateParticipantSuccess, (state, {data}) => {
      const {event_id: eventId = '', participant_id, id = participant_id} = data;
      const event = state.participantsByEventId[eventId];
      if (!event || !id) return state;
      // A record that was fetched alone lacks some fields of list rows, such as the ticket's token.
      const stored = event.participants[id];
      const participant = {...stored, ...data};
      const ids = event.participantByStatusIds;
      const belongsInList = isForDoor(participant);
      const isInList = ids.includes(String(id));
      if (belongsInList === isInList && stored && shallowEqual(stored, participant)) return state;
      return withParticipants(state, eventId, {
        participants: {...event.participants, [id]: participant},
        ...(belongsInList && !isInList && {participantByStatusIds: withIdInOrder(ids, String(id))}),
        ...(!belongsInList && isInList && {participantByStatusIds: ids.filter((other) => other !== String(id))}),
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
