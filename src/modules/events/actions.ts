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

/** Users are identified by their contact id, visitors by name and email address. */
export type PaidRegistration = Partial<Registration> & {contactId?: Id; eventId: Id; priceSet: PriceSetMap};

/** `participant`: all participants and those that match the filter. `participantByStatus`: the check-in list. */
export type ParticipantList = 'participant' | 'participantByStatus';

/** A check-in from the list, or its undo. */
export type CheckIn = {
  event_id: Id;
  participant_id: Id;
  qr_token?: string;
  /** The new status. */
  statusId: Id;
};

/** One key per participant: check-ins of different people run in parallel, those of the same person in turn. */
export const checkInKey = (participantId: Id) => `checkIn-${participantId}`;

export const {Actions, ActionTypes} = createModuleActions('EVENTS', {
  // For the worker

  /** Fetches the first page of these lists (`reset`), or the next one. */
  fetchEventsPageRequest: (keys: EventListKey[], reset: boolean) => ({keys, reset}),
  /** Re-fetches the loaded rows of the lists. */
  fetchEventsSnapshotRequest: (keys: EventListKey[]) => ({keys}),
  /** Fetches an event, its participants and the user's ticket. */
  fetchOneRequest: (id: Id) => ({id, requestKey: `fetchEvent-${id}`}),
  /** Fetches the event's prices. */
  fetchPriceSetsByEventId: (eventId: Id) => ({eventId, requestKey: `fetchPriceSet-${eventId}`}),
  /** Fetches event types, participant roles and statuses. */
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
  /** A check-in from the list, or its undo. */
  updateCheckInParticipantStatus: (checkIn: CheckIn) => ({
    ...checkIn,
    requestKey: checkInKey(checkIn.participant_id),
  }),
  registerQrCode: (payload: QrCheckInPayload) => ({payload, requestKey: checkInKey(payload.participant_id)}),
  /** Undoes a check-in by QR code. */
  cancelQrRegistration: (payload: QrCheckInPayload) => ({
    payload,
    requestKey: checkInKey(payload.participant_id),
  }),

  /**
   * Registers the user, or a visitor by name and email address. A user's `data` is also written to their contact
   * record. Fails with `AlreadyRegistered` (see `registrationErrors`) if they take part already.
   */
  registrationRequest: (eventId: Id, data: Partial<Registration>, feeData: FeeData, role?: Id[]) => ({
    eventId,
    data,
    feeData,
    role,
    requestKey: `registerToEvent-${eventId}`,
  }),
  /**
   * Registers other people, one after the other. `AlreadyRegistered` then has the number of those who were. If the same
   * form is sent again after a failure, it only registers those who are missing.
   */
  contactsRegistrationRequest: (eventId: Id, contactIds: Id[], feeData: FeeData, role: Id[], formId: string) => ({
    eventId,
    contactIds,
    feeData,
    role,
    formId,
    requestKey: `registerContactsToEvent-${eventId}`,
  }),
  /** Requests the payment page of a registration, whose path is then in `registrationLink`. */
  paidRegistrationRequest: (payload: PaidRegistration) => ({
    payload,
    requestKey: `paymentLink-${payload.eventId}`,
  }),
  /** The payment page has confirmed a visitor's payment. */
  savePublicSuccessRegistration: (eventId: Id) => ({eventId}),

  fetchAllSessions: (eventId: Id) => ({eventId, requestKey: `fetchSessions-${eventId}`}),
  fetchSpeakers: (eventId: Id) => ({eventId, requestKey: `fetchSpeakers-${eventId}`}),
  /** Fetches the participants of sessions, for users who may see the agenda but not the participant list. */
  fetchParticipantsList: (eventId: Id) => ({eventId, requestKey: `fetchSessionParticipants-${eventId}`}),
  fetchAgendaConfig: (eventId: Id) => ({eventId, requestKey: `fetchAgendaConfig-${eventId}`}),
  fetchEventsVenues: (locationId: Id) => ({locationId, requestKey: `fetchVenues-${locationId}`}),
  /** Sets a favourite of the user, or of this phone if nobody is logged in. */
  updateSessionRequest: (id: Id, isFav: 0 | 1) => ({id, isFav}),

  // For the slice

  loadSuccess: (data: Partial<EventsState>) => ({data}),

  fetchEventsPageStarted: (payload: {key: string}) => ({payload}),
  /** `isLastPage`: there is no further page, however many rows came. */
  fetchEventsPageSuccess: (payload: {data: Event[]; reset: boolean; key: string; isLastPage?: boolean}) => ({payload}),
  fetchEventsPageError: (payload: {key: string}) => ({payload}),
  fetchEventsSnapshotStarted: (payload: {key: string}) => ({payload}),
  fetchEventsSnapshotSuccess: (payload: {data: Event[]; requestedCount: number; key: string}) => ({payload}),
  fetchEventsSnapshotError: (payload: {key: string}) => ({payload}),
  applyFilter: (data: EventFilter) => ({data}),
  clearFilter: () => ({}),
  fetchEventTypesSuccess: (data: EventType[]) => ({data}),

  fetchOneSuccess: (payload: {data: Partial<Event>}) => ({payload}),
  removeEventFromStore: (eventId: Id) => ({eventId}),
  /** The event whose page is open. It is fetched again when the app returns to the foreground. */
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
    /** The participants that match the filter, while one is active. */
    found?: Participant[];
  }) => ({payload}),
  applyParticipantFilter: (data: ParticipantFilter) => ({data}),
  clearParticipantFilter: () => ({}),
  /** The order of participants: "last_name desc". */
  setSortBy: (sortBy: string) => ({sortBy}),
  /** A participant's whole record, or its changed fields. */
  updateParticipantSuccess: (data: Participant) => ({data}),

  paidRegistrationSuccess: (registrationLink: string) => ({registrationLink}),

  fetchAllSessionsSuccess: (payload: {eventId: Id; data: EventSession[]}) => ({payload}),
  fetchSpeakersSuccess: (payload: {eventId: Id; data: Speaker[]}) => ({payload}),
  fetchParticipantsListSuccess: (payload: {eventId: Id; data: Participant[]}) => ({payload}),
  fetchAgendaConfigReset: (eventId: Id) => ({eventId}),
  fetchAgendaConfigSuccess: (payload: {eventId: Id; data: AgendaConfig[]}) => ({payload}),
  fetchEventsVenuesSuccess: (payload: {locationId: Id; data: Venue[]}) => ({payload}),
  updateSessionSuccess: (payload: {id: Id; isFav: Id}) => ({payload}),
  /** Adds a session to this phone's favourites, or removes it. */
  saveSessionSuccess: (payload: {id: Id}) => ({payload}),
  /** Marks this phone's favourites in the loaded sessions. */
  updateStoredSessions: () => ({}),
});
