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

/** Which participants: all that the filter lets through, or those for the door. */
export type ParticipantList = 'participant' | 'participantByStatus';

/** A participant who is checked in at the door by hand, or whose check-in is taken back. */
export type CheckIn = {
  event_id: Id;
  participant_id: Id;
  qr_token?: string;
  /** The status to give. */
  statusId: Id;
};

/**
 * Under these keys the `global` slice keeps how a request goes: `requestStatus[key]`, and what went wrong in
 * `requestError[key]`.
 */
export const requestKeys = {
  fetchEvent: (eventId: Id) => `fetchEvent-${eventId}`,
  fetchParticipants: (eventId: Id, list: ParticipantList) => `fetchParticipants-${eventId}-${list}`,
  updateStatus: (participantId: Id) => `updateParticipantStatus-${participantId}`,
  /** One for each participant: at the door several are on their way at a time. */
  checkIn: (participantId: Id) => `checkIn-${participantId}`,
  registerQrCode: 'registerQrCode',
  register: (eventId: Id) => `registerToEvent-${eventId}`,
  registerContacts: (eventId: Id) => `registerContactsToEvent-${eventId}`,
  paymentLink: (eventId: Id) => `paymentLink-${eventId}`,
  fetchSessions: (eventId: Id) => `fetchSessions-${eventId}`,
  fetchSpeakers: (eventId: Id) => `fetchSpeakers-${eventId}`,
  fetchVenues: (locationId: Id) => `fetchVenues-${locationId}`,
};

export const {Actions, ActionTypes} = createModuleActions('EVENTS', {
  // What the worker does

  /** The first page of these lists, or the next one. */
  fetchEventsPageRequest: (keys: EventListKey[], reset: boolean) => ({keys, reset}),
  /** Reads again what a list holds. */
  fetchEventsSnapshotRequest: (keys: EventListKey[]) => ({keys}),
  /** One event with all that hangs on it: participants, ticket, prices. */
  fetchOneRequest: (id: Id) => ({id, requestKey: requestKeys.fetchEvent(id)}),
  /** Event types, participant roles and statuses. */
  fetchEventsDependencies: () => ({requestKey: 'fetchEventsDependencies'}),
  fetchParticipantRoles: () => ({}),
  fetchParticipantsByEvent: (id: Id, actionName: ParticipantList) => ({
    id,
    actionName,
    requestKey: requestKeys.fetchParticipants(id, actionName),
  }),
  updateParticipantStatus: (eventId: Id, participantId: Id, statusId: Id) => ({
    eventId,
    participantId,
    statusId,
    requestKey: requestKeys.updateStatus(participantId),
  }),
  /** Check-in from the list, and its undo. */
  updateCheckInParticipantStatus: (checkIn: CheckIn) => ({
    ...checkIn,
    requestKey: requestKeys.checkIn(checkIn.participant_id),
  }),
  registerQrCode: (payload: QrCheckInPayload) => ({payload, requestKey: requestKeys.registerQrCode}),
  /** Takes a check-in by code back. */
  cancelQrRegistration: (payload: QrCheckInPayload) => ({
    payload,
    requestKey: requestKeys.checkIn(payload.participant_id),
  }),

  /**
   * Registers the user, or a visitor by name and address. Who is registered already makes it fail with an
   * `AlreadyRegistered`, see `registrationErrors`.
   */
  registrationRequest: (eventId: Id, data: Registration, feeData: FeeData, role?: Id[]) => ({
    eventId,
    data,
    feeData,
    role,
    requestKey: requestKeys.register(eventId),
  }),
  /** The same for other people, one after the other; `AlreadyRegistered` then tells how many of them were. */
  contactsRegistrationRequest: (eventId: Id, contactIds: Id[], feeData: FeeData, role: Id[]) => ({
    eventId,
    contactIds,
    feeData,
    role,
    requestKey: requestKeys.registerContacts(eventId),
  }),
  /** Asks for the payment page of a registration; the answer stands in `registrationLink`. */
  paidRegistrationRequest: (payload: PaidRegistration) => ({
    payload,
    requestKey: requestKeys.paymentLink(payload.eventId),
  }),
  /** Keeps a visitor's paid registration on the phone: "Registered", or "Pay later". */
  savePublicSuccessRegistration: (status: 'Registered' | 'Pay later', eventId: Id) => ({status, eventId}),

  fetchAllSessions: (eventId: Id) => ({eventId, requestKey: requestKeys.fetchSessions(eventId)}),
  fetchSpeakers: (eventId: Id) => ({eventId, requestKey: requestKeys.fetchSpeakers(eventId)}),
  /** Those who may take part in sessions. */
  fetchParticipantsList: (eventId: Id) => ({eventId}),
  fetchAgendaConfig: (eventId: Id) => ({eventId}),
  fetchEventsVenues: (locationId: Id) => ({locationId, requestKey: requestKeys.fetchVenues(locationId)}),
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
  }) => ({payload}),
  applyParticipantFilter: (data: ParticipantFilter) => ({data}),
  clearParticipantFilter: () => ({}),
  /** The order of participants: "last_name desc". */
  setSortBy: (sortBy: string) => ({sortBy}),
  /** What has changed of a participant, or all of it. */
  updateParticipantSuccess: (data: Participant) => ({data}),

  paidRegistrationSuccess: (registrationLink: string) => ({registrationLink}),
  paidPublicRegistrationSuccess: (registrationLink: string, eventId: Id, publicKey?: string) => ({
    registrationLink,
    eventId,
    publicKey,
  }),
  /** The payment page has thanked. */
  paidRegistrationThankYou: () => ({}),
  savePublicPaidRegistration: (eventId: Id) => ({eventId}),
  /** The user has left a payment page that had led away from the site: the event is to be read again. */
  setRedirectFromEvent: (value: boolean) => ({value}),

  fetchAllSessionsSuccess: (payload: {eventId: Id; data: EventSession[]}) => ({payload}),
  fetchSpeakersSuccess: (payload: {eventId: Id; data: Speaker[]}) => ({payload}),
  fetchParticipantsListSuccess: (payload: {eventId: Id; data: Speaker[]}) => ({payload}),
  fetchAgendaConfigReset: (eventId: Id) => ({eventId}),
  fetchAgendaConfigSuccess: (payload: {eventId: Id; data: AgendaConfig[]}) => ({payload}),
  fetchEventsVenuesSuccess: (payload: {locationId: Id; data: Venue[]}) => ({payload}),
  updateSessionSuccess: (payload: {id: Id; isFav: Id}) => ({payload}),
  /** Makes a session a favourite of this phone, or no longer. */
  saveSessionSuccess: (payload: {id: Id}) => ({payload}),
  /** Puts this phone's favourites into the held sessions. */
  updateStoredSessions: () => ({}),
});
