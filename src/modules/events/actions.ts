import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {FeeData, PriceField, PriceSetMap} from './prices';
import type {EventsState} from './slice';
import type {
  AgendaConfig,
  Event,
  EventFilter,
  EventListKey,
  EventSession,
  EventType,
  Participant,
  ParticipantFilter,
  ParticipantRole,
  ParticipantStatus,
  PublicRegistration,
  QrCheckInPayload,
  Speaker,
  Ticket,
  Venue,
} from './types';

/** What the registration form asks for. */
export type Registration = {firstName: string; secondName: string; email: string};

/** A user is known by the contact, a visitor by name and address. */
export type PaidRegistration = Partial<Registration> & {contactId?: Id; eventId: Id; priceSet: PriceSetMap};

/** Which participants: everybody, and whom the filter lets through; or those for the door. */
export type ParticipantList = 'participant' | 'participantByStatus';

/** A participant who is checked in at the door by hand, or whose check-in is taken back. */
export type CheckIn = {
  event_id: Id;
  participant_id: Id;
  qr_token?: string;
  /** The status to give. */
  statusId: Id;
};

/** One for each participant: at the door several are on their way at a time. What concerns the same one goes in turn. */
export const checkInKey = (participantId: Id) => `checkIn-${participantId}`;

export const {Actions, ActionTypes} = createModuleActions('EVENTS', {
  // What the worker does

  /** The first page of these lists, or the next one. */
  fetchEventsPageRequest: (keys: EventListKey[], reset: boolean) => ({keys, reset}),
  /** Reads again what a list holds. */
  fetchEventsSnapshotRequest: (keys: EventListKey[]) => ({keys}),
  /** One event, its participants and the own ticket. */
  fetchOneRequest: (id: Id) => ({id, requestKey: `fetchEvent-${id}`}),
  /** What it costs to take part. */
  fetchPriceSetsByEventId: (eventId: Id) => ({eventId, requestKey: `fetchPriceSet-${eventId}`}),
  /** Event types, participant roles and statuses. */
  fetchEventsDependencies: () => ({requestKey: 'fetchEventsDependencies'}),
  fetchParticipantRoles: () => ({requestKey: 'fetchParticipantRoles'}),
  fetchParticipantsByEvent: (id: Id, actionName: ParticipantList) => ({
    id,
    actionName,
    requestKey: `fetchParticipants-${id}-${actionName}`,
  }),
  updateParticipantStatus: (eventId: Id, participantId: Id, statusId: Id) => ({
    eventId,
    participantId,
    statusId,
    requestKey: `updateParticipantStatus-${participantId}`,
  }),
  /** Check-in from the list, and its undo. */
  updateCheckInParticipantStatus: (checkIn: CheckIn) => ({
    ...checkIn,
    requestKey: checkInKey(checkIn.participant_id),
  }),
  registerQrCode: (payload: QrCheckInPayload) => ({payload, requestKey: checkInKey(payload.participant_id)}),
  /** Takes a check-in by code back. */
  cancelQrRegistration: (payload: QrCheckInPayload) => ({
    payload,
    requestKey: checkInKey(payload.participant_id),
  }),

  /**
   * Registers the user, or a visitor by name and address. What is told of a user goes into their record. Who is registered
   * already makes it fail with an `AlreadyRegistered`, see `registrationErrors`.
   */
  registrationRequest: (eventId: Id, data: Partial<Registration>, feeData: FeeData, role?: Id[]) => ({
    eventId,
    data,
    feeData,
    role,
    requestKey: `registerToEvent-${eventId}`,
  }),
  /** The same for other people, one after the other; `AlreadyRegistered` then tells how many of them were. */
  contactsRegistrationRequest: (eventId: Id, contactIds: Id[], feeData: FeeData, role: Id[]) => ({
    eventId,
    contactIds,
    feeData,
    role,
    requestKey: `registerContactsToEvent-${eventId}`,
  }),
  /** Asks for the payment page of a registration; the answer stands in `registrationLink`. */
  paidRegistrationRequest: (payload: PaidRegistration) => ({
    payload,
    requestKey: `paymentLink-${payload.eventId}`,
  }),
  /** The payment page has thanked a visitor. */
  savePublicSuccessRegistration: (eventId: Id) => ({eventId}),

  fetchAllSessions: (eventId: Id) => ({eventId, requestKey: `fetchSessions-${eventId}`}),
  fetchSpeakers: (eventId: Id) => ({eventId, requestKey: `fetchSpeakers-${eventId}`}),
  /** Those who may take part in sessions, for who may see the agenda only. */
  fetchParticipantsList: (eventId: Id) => ({eventId, requestKey: `fetchSessionParticipants-${eventId}`}),
  fetchAgendaConfig: (eventId: Id) => ({eventId, requestKey: `fetchAgendaConfig-${eventId}`}),
  fetchEventsVenues: (locationId: Id) => ({locationId, requestKey: `fetchVenues-${locationId}`}),
  /** A favourite of the user, or of this phone where nobody is logged in. */
  updateSessionRequest: (id: Id, isFav: 0 | 1) => ({id, isFav}),

  // What the slice remembers

  loadSuccess: (data: Partial<EventsState>) => ({data}),

  fetchEventsPageStarted: (payload: {key: string}) => ({payload}),
  /** `isWhole`: there is no further page, however many rows came. */
  fetchEventsPageSuccess: (payload: {data: Event[]; reset: boolean; key: string; isWhole?: boolean}) => ({payload}),
  fetchEventsPageError: (payload: {key: string}) => ({payload}),
  fetchEventsSnapshotStarted: (payload: {key: string}) => ({payload}),
  fetchEventsSnapshotSuccess: (payload: {data: Event[]; requestedCount: number; key: string}) => ({payload}),
  fetchEventsSnapshotError: (payload: {key: string}) => ({payload}),
  applyFilter: (data: EventFilter) => ({data}),
  clearFilter: () => ({}),
  fetchEventTypesSuccess: (data: EventType[]) => ({data}),

  fetchOneSuccess: (payload: {data: Partial<Event>}) => ({payload}),
  removeEventFromStore: (eventId: Id) => ({eventId}),
  /** The event whose page is in front: it is read again when the app comes back. */
  setCurrentEventId: (currentEventId: Id) => ({currentEventId}),
  fetchParticipantStatusesSuccess: (data: ParticipantStatus[]) => ({data}),
  fetchParticipantRolesSuccess: (allRoles: ParticipantRole[]) => ({allRoles}),
  fetchParticipantTicketSuccess: (payload: {data: Ticket[]; eventId: Id}) => ({payload}),
  fetchPriceSetSuccess: (payload: {eventId: Id; priceSet: PriceField[]}) => ({payload}),
  fetchDataFromStorageSuccess: (data?: Record<string, PublicRegistration> | null) => ({data}),

  fetchParticipantsByEventSuccess: (payload: {
    eventId: Id;
    participants: Participant[];
    actionName: ParticipantList;
    /** Those whom the filter lets through, while one is in force. */
    found?: Participant[];
  }) => ({payload}),
  applyParticipantFilter: (data: ParticipantFilter) => ({data}),
  clearParticipantFilter: () => ({}),
  /** The order of participants: "last_name desc". */
  setSortBy: (sortBy: string) => ({sortBy}),
  /** What has changed of a participant, or all of it. */
  updateParticipantSuccess: (data: Participant) => ({data}),

  paidRegistrationSuccess: (registrationLink: string) => ({registrationLink}),

  fetchAllSessionsSuccess: (payload: {eventId: Id; data: EventSession[]}) => ({payload}),
  fetchSpeakersSuccess: (payload: {eventId: Id; data: Speaker[]}) => ({payload}),
  fetchParticipantsListSuccess: (payload: {eventId: Id; data: Participant[]}) => ({payload}),
  fetchAgendaConfigReset: (eventId: Id) => ({eventId}),
  fetchAgendaConfigSuccess: (payload: {eventId: Id; data: AgendaConfig[]}) => ({payload}),
  fetchEventsVenuesSuccess: (payload: {locationId: Id; data: Venue[]}) => ({payload}),
  updateSessionSuccess: (payload: {id: Id; isFav: Id}) => ({payload}),
  /** Makes a session a favourite of this phone, or no longer. */
  saveSessionSuccess: (payload: {id: Id}) => ({payload}),
  /** Puts this phone's favourites into the held sessions. */
  updateStoredSessions: () => ({}),
});
