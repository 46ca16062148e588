import {AppConfig} from '#/core/config/AppConfig';
import {listIn} from '#/core/store/listIn';

import type {PriceField} from '../prices';
import type {PublicRegistrations} from '../publicRegistrations';
import type {
  Event,
  EventFilter,
  EventListKey,
  EventParticipants,
  EventSession,
  EventType,
  ParticipantFilter,
  ParticipantRole,
  ParticipantStatus,
  Speaker,
  Ticket,
  Venue,
} from '../types';

export type EventsState = {
  eventsById: Record<string, Event>;
  /** The ids of each list, and how far it is read. */
  eventIdsByKey: Record<string, string[]>;
  eventsLastPageLoadedByKey: Record<string, boolean>;
  fetchEventsPageInProgressByKey: Record<string, boolean>;
  fetchEventsSnapshotInProgressByKey: Record<string, boolean>;
  /** The last page, or the first, couldn't be read. */
  eventsPageFailedByKey: Record<string, boolean>;
  /** The filter with which each list was read. */
  eventsReadChoiceByKey: Record<string, string>;
  filter: EventFilter;
  /** The user has applied a filter. */
  useFilter: boolean;
  /** By the value that events have. */
  eventTypes: Record<string, EventType>;
  /** The event whose page is in front. */
  currentEventId: string;
  participantTicketByEventId: Record<string, Ticket[]>;
  /** An event that costs nothing has an empty list; without an entry nobody knows. */
  priceSetsByEventId: Record<string, PriceField[]>;

  /** An event has its entry as soon as a page was opened for it. */
  participantsByEventId: Record<string, EventParticipants>;
  participantStatuses: ParticipantStatus[];
  participantRolesByValue: Record<string, ParticipantRole>;
  /** Filter and order of participants are the same for all events. */
  participantFilter: ParticipantFilter;
  useParticipantFilter: boolean;
  /** "last_name desc"; empty for the site's own order. */
  sortBy: string;

  /** What visitors have registered for on this phone, as it was read last. */
  dataFromStorage: PublicRegistrations;
  /** Payment page of a registration, below the site's address. */
  registrationLink: string;

  /** By event. */
  eventSessions: Record<string, EventSession[]>;
  eventSpeakers: Record<string, Speaker[]>;
  /** "1" for events with an agenda. */
  showAgenda: Record<string, string>;
  /** By the event's place. */
  eventsVenues: Record<string, Venue[]>;
  /** A visitor's favourites. */
  savedSessionsIds: string[];
  /** By session: what the user has pressed last, until the site has answered. */
  favouriteWishes: Record<string, 0 | 1>;
};

export const INITIAL_FILTER: EventFilter = {types: [], term: '', dateType: true, startDate: 0, endDate: 0};
export const PARTICIPANT_INITIAL_FILTER: ParticipantFilter = {name: '', role_id: [], status_id: []};

export const INITIAL_STATE: EventsState = {
  eventsById: {},
  eventIdsByKey: {},
  eventsLastPageLoadedByKey: {},
  fetchEventsPageInProgressByKey: {},
  fetchEventsSnapshotInProgressByKey: {},
  eventsPageFailedByKey: {},
  eventsReadChoiceByKey: {},
  filter: INITIAL_FILTER,
  useFilter: false,
  eventTypes: {},
  currentEventId: '',
  participantTicketByEventId: {},
  priceSetsByEventId: {},

  participantsByEventId: {},
  participantStatuses: [],
  participantRolesByValue: {},
  participantFilter: PARTICIPANT_INITIAL_FILTER,
  useParticipantFilter: false,
  sortBy: '',

  dataFromStorage: {},
  registrationLink: '',

  eventSessions: {},
  eventSpeakers: {},
  showAgenda: {},
  eventsVenues: {},
  savedSessionsIds: [],
  favouriteWishes: {},
};

/**
 * Events without an end come in a read of their own, where those of a contact are listed that aren't over: the second part
 * of such a list.
 */
export const partsOf = (key: EventListKey): string[] =>
  key === 'all' || key === 'myPast' ? [key] : [key, `${key} without end`];

/** Every list of events, or part of one, by its key. */
export const eventLists = listIn(
  'events',
  INITIAL_STATE,
  {
    ids: 'eventIdsByKey',
    isLastPage: 'eventsLastPageLoadedByKey',
    isFetching: 'fetchEventsPageInProgressByKey',
    isRereading: 'fetchEventsSnapshotInProgressByKey',
    hasFailed: 'eventsPageFailedByKey',
    readChoice: 'eventsReadChoiceByKey',
  },
  {
    limit: () => AppConfig.events.apiEventsPageLimit,
    choice: ({useFilter, filter}, key) => ({filter: key === 'all' && useFilter && filter}),
  },
);
