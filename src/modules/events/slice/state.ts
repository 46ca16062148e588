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
  /** Ids of recently opened events, latest first. They may not be in any list. */
  openedEventIds: string[];
  /** The event ids of each list, and whether there are more pages. */
  eventIdsByKey: Record<string, string[]>;
  eventsLastPageLoadedByKey: Record<string, boolean>;
  fetchEventsPageInProgressByKey: Record<string, boolean>;
  fetchEventsSnapshotInProgressByKey: Record<string, boolean>;
  /** Whether the latest request for a page failed. */
  eventsPageFailedByKey: Record<string, boolean>;
  /** The filter that each list was fetched with. */
  eventsReadChoiceByKey: Record<string, string>;
  filter: EventFilter;
  /** The user has applied a filter. */
  useFilter: boolean;
  /** Keyed by `value`, which events refer to. */
  eventTypes: Record<string, EventType>;
  /** The event whose page is open. */
  currentEventId: string;
  participantTicketByEventId: Record<string, Ticket[]>;
  /** Empty for a free event; no entry until fetched. */
  priceSetsByEventId: Record<string, PriceField[]>;

  /** An event gets its entry when its page is opened. */
  participantsByEventId: Record<string, EventParticipants>;
  participantStatuses: ParticipantStatus[];
  participantRolesByValue: Record<string, ParticipantRole>;
  /** Filter and order of participants are the same for all events. */
  participantFilter: ParticipantFilter;
  useParticipantFilter: boolean;
  /** "last_name desc"; empty for the site's own order. */
  sortBy: string;

  /** Registrations that visitors made on this phone, as last read from the storage. */
  dataFromStorage: PublicRegistrations;
  /** Path of a registration's payment page on the site. */
  registrationLink: string;

  /** Keyed by event id. */
  eventSessions: Record<string, EventSession[]>;
  eventSpeakers: Record<string, Speaker[]>;
  /** "1" for events with an agenda. */
  showAgenda: Record<string, string>;
  /** Keyed by the event's location. */
  eventsVenues: Record<string, Venue[]>;
  /** A visitor's favourites. */
  savedSessionsIds: string[];
  /** The user's latest choice by session id, until the site has responded. */
  pendingFavourites: Record<string, 0 | 1>;
};

export const INITIAL_FILTER: EventFilter = {types: [], term: '', dateType: true, startDate: 0, endDate: 0};
export const PARTICIPANT_INITIAL_FILTER: ParticipantFilter = {name: '', role_id: [], status_id: []};

export const INITIAL_STATE: EventsState = {
  eventsById: {},
  openedEventIds: [],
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
  pendingFavourites: {},
};

/**
 * Returns the keys of a list's parts. Lists of events that aren't over have two: events without an end need a request
 * of their own.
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
    isRefetching: 'fetchEventsSnapshotInProgressByKey',
    hasFailed: 'eventsPageFailedByKey',
    readChoice: 'eventsReadChoiceByKey',
  },
  {
    limit: () => AppConfig.events.apiEventsPageLimit,
    choice: ({useFilter, filter}, key) => ({filter: key === 'all' && useFilter && filter}),
  },
);
