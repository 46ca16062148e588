import {idsOf} from '#/core/store/pagedList';
import type {ReducerBuilder} from '#/core/store/plainReducer';
import {withOpened} from '#/core/store/withOpened';
import {keyedBy, withoutKey} from '#/core/utils/keyedBy';
import type {AnyRecord} from '#/core/utils/values';

import {Actions} from '../actions';
import type {Event, EventListKey} from '../types';
import {withParticipants} from './participants';
import {eventLists, INITIAL_FILTER, INITIAL_STATE, partsOf, type EventsState} from './state';

/** Some sites use other names for these fields, or both. */
const OTHER_NAMES = {
  title: 'event_title',
  event_description: 'description',
  start_date: 'event_start_date',
  end_date: 'event_end_date',
} as const;

const withUsualNames = <T extends Partial<Event>>(event: T): T => {
  const renamed = Object.entries(OTHER_NAMES).flatMap(([name, other]) => {
    const value = (event as AnyRecord)[other];
    return !(event as AnyRecord)[name] && value ? [[name, value]] : [];
  });
  return renamed.length ? {...event, ...Object.fromEntries(renamed)} : event;
};

/**
 * Stores list rows. `areComplete`: they have all that is shown outside an event's page, so they replace the records of
 * events that weren't opened.
 */
const withRows = (state: EventsState, rows: readonly Event[], areComplete: boolean): EventsState => {
  const eventsById = {...state.eventsById};
  for (const row of rows.map(withUsualNames)) {
    const [id] = idsOf([row]);
    if (id === undefined) continue;
    const stored = eventsById[id];
    eventsById[id] = areComplete && !state.openedEventIds.includes(id) ? row : {...stored, ...row};
  }
  return {...state, eventsById};
};

/** Removes the events that are in no list any more, except recently opened ones and those with a ticket. */
const withoutUnlisted = (state: EventsState): EventsState => {
  const kept = new Set([...Object.values(state.eventIdsByKey).flat(), ...state.openedEventIds]);
  const hasTicket = (id: string) => Boolean(state.participantTicketByEventId[id]?.length);
  const onlyKept = <T>(records: Record<string, T>): Record<string, T> =>
    Object.fromEntries(Object.entries(records).filter(([id]) => kept.has(id) || hasTicket(id)));
  return {
    ...state,
    eventsById: onlyKept(state.eventsById),
    participantsByEventId: onlyKept(state.participantsByEventId),
  };
};

export const addEventCases = (builder: ReducerBuilder<EventsState>) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => withoutUnlisted({...INITIAL_STATE, ...data}))

    // Lists
    .addCase(Actions.fetchEventsPageStarted, (state, {payload}) => eventLists.started(state, payload.key))
    .addCase(Actions.fetchEventsPageSuccess, (state, {payload: {data, reset, key, isLastPage}}) => {
      const isAll = key === 'all';
      const next = eventLists.pageFetched(withRows(state, data, isAll), data, reset, key);
      if (isLastPage) {
        const parts = partsOf(key as EventListKey).map((part) => [part, true]);
        next.eventsLastPageLoadedByKey = {...next.eventsLastPageLoadedByKey, ...Object.fromEntries(parts)};
      }
      return isAll && reset ? withoutUnlisted(next) : next;
    })
    .addCase(Actions.fetchEventsPageError, (state, {payload}) => eventLists.failed(state, payload.key))
    .addCase(Actions.fetchEventsSnapshotStarted, (state, {payload}) => eventLists.refetchStarted(state, payload.key))
    .addCase(Actions.fetchEventsSnapshotSuccess, (state, {payload: {data, requestedCount, key}}) =>
      eventLists.refetched(withRows(state, data, false), data, requestedCount, key),
    )
    .addCase(Actions.fetchEventsSnapshotError, (state, {payload}) => eventLists.refetchFailed(state, payload.key))
    .addCase(Actions.applyFilter, (state, {data}) => ({...state, useFilter: true, filter: data}))
    .addCase(Actions.clearFilter, (state) => ({...state, useFilter: false, filter: INITIAL_FILTER}))
    .addCase(Actions.fetchEventTypesSuccess, (state, {data}) => ({...state, eventTypes: keyedBy(data, 'value')}))

    // One event
    .addCase(Actions.fetchOneRequest, (state, {id}) => ({
      ...withParticipants(state, id, {}),
      openedEventIds: withOpened(state.openedEventIds, id),
    }))
    .addCase(Actions.fetchOneSuccess, (state, {payload: {data}}) => {
      if (!data.id) return state;
      const event = {...state.eventsById[data.id], ...withUsualNames(data), id: data.id};
      return {...state, eventsById: {...state.eventsById, [data.id]: event}};
    })
    .addCase(Actions.removeEventFromStore, (state, {eventId}) => ({
      ...eventLists.without(state, eventId),
      eventsById: withoutKey(state.eventsById, eventId),
    }))
    .addCase(Actions.setCurrentEventId, (state, {currentEventId}) => ({
      ...state,
      currentEventId: String(currentEventId),
    }))
    .addCase(Actions.fetchParticipantTicketSuccess, (state, {payload: {eventId, data}}) => ({
      ...state,
      participantTicketByEventId: {...state.participantTicketByEventId, [eventId]: data},
    }))
    .addCase(Actions.fetchPriceSetSuccess, (state, {payload: {eventId, priceSet}}) => ({
      ...state,
      priceSetsByEventId: {...state.priceSetsByEventId, [eventId]: priceSet},
    }))
    .addCase(Actions.fetchDataFromStorageSuccess, (state, {data}) => ({...state, dataFromStorage: data ?? {}}))
    .addCase(Actions.paidRegistrationSuccess, (state, {registrationLink}) => ({...state, registrationLink}));
