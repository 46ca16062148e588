import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {isSet, type Id} from '#/core/utils/values';

import type {PriceField} from './prices';
import {registrationFor} from './publicRegistrations';
import {addAgendaCases} from './slice/agenda';
import {addEventCases} from './slice/lists';
import {addParticipantCases} from './slice/participants';
import {eventLists, INITIAL_STATE, type EventsState} from './slice/state';
import type {Event, EventSession, Participant, Speaker, Ticket, Venue} from './types';

export {eventLists, INITIAL_FILTER, INITIAL_STATE, PARTICIPANT_INITIAL_FILTER, type EventsState} from './slice/state';

declare module '#/core/store/RootState' {
  interface RootState {
    events: EventsState;
  }
}

export const reducer = createPlainReducer(INITIAL_STATE, (builder) => {
  addEventCases(builder);
  addParticipantCases(builder);
  addAgendaCases(builder);
});

const NO_SESSIONS: EventSession[] = [];
const NO_SPEAKERS: Speaker[] = [];
const NO_VENUES: Venue[] = [];

type Select<Value> = (state: RootState) => Value;

/** Selectors that take an id return what belongs to that event: `useAppSelector(Selectors.event(eventId))`. */
export const Selectors = {
  state: ({events}: RootState) => events,
  rehydration: ({events}: RootState): EventsState => ({
    ...eventLists.forStorage(events),
    currentEventId: '',
    registrationLink: '',
    pendingFavourites: {},
  }),
  /** Undefined until it was fetched, by itself or in a list. */
  event:
    (eventId: Id): Select<Event | undefined> =>
    ({events}) =>
      events.eventsById[eventId],
  /** All known participants, by id. */
  participants:
    (eventId: Id): Select<Record<string, Participant> | undefined> =>
    ({events}) =>
      events.participantsByEventId[eventId]?.participants,
  participant:
    (eventId: Id, participantId: Id): Select<Participant | undefined> =>
    ({events}) =>
      events.participantsByEventId[eventId]?.participants[participantId],
  /** The number of participants, regardless of the filter of their list. */
  participantCount:
    (eventId: Id): Select<number> =>
    ({events}) =>
      events.participantsByEventId[eventId]?.participantIds.length ?? 0,
  /** How many people can still be registered; Infinity without a limit. */
  placesLeft:
    (eventId: Id): Select<number> =>
    (state) => {
      const most = state.events.eventsById[eventId]?.max_participants;
      return isSet(most) ? Number(most) - Selectors.participantCount(eventId)(state) : Infinity;
    },
  /** Empty for a free event; undefined until fetched. */
  priceFields:
    (eventId: Id): Select<PriceField[] | undefined> =>
    ({events}) =>
      events.priceSetsByEventId[eventId],
  /** Extensions before 5.0 have no payment page. Versions are compared as texts, so "10.0" counts as older. */
  hasPaymentPage:
    (eventId: Id): Select<boolean> =>
    ({events, global}) =>
      Boolean(events.priceSetsByEventId[eventId]?.length) && String(global.system.ext_version ?? '') >= '5.0',
  ticket:
    (eventId: Id): Select<Ticket | undefined> =>
    ({events}) =>
      events.participantTicketByEventId[eventId]?.[0],
  /** A visitor's registration that was made on this phone, at the current site. */
  publicRegistration:
    (eventId: Id) =>
    ({events, auth}: RootState) =>
      registrationFor(eventId, auth.domain, events.dataFromStorage),

  // The agenda
  showsAgenda:
    (eventId: Id): Select<boolean> =>
    ({events}) =>
      isSet(events.showAgenda[eventId]),
  sessions:
    (eventId: Id): Select<EventSession[]> =>
    ({events}) =>
      events.eventSessions[eventId] ?? NO_SESSIONS,
  speakers:
    (eventId: Id): Select<Speaker[]> =>
    ({events}) =>
      events.eventSpeakers[eventId] ?? NO_SPEAKERS,
  /** The venues of the event's location. */
  venuesOf:
    (eventId: Id): Select<Venue[]> =>
    ({events}) =>
      events.eventsVenues[events.eventsById[eventId]?.loc_block_id ?? ''] ?? NO_VENUES,
  /** Undefined until fetched. */
  venues:
    (locationId: Id): Select<Venue[] | undefined> =>
    ({events}) =>
      events.eventsVenues[locationId],
};
