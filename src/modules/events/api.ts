import {choicesOf} from '#/core/api/choicesOf';
import type {ListOptions} from '#/core/api/requests';
import {ALL_CHOICES, ALL_ROWS, NOTHING_FOUND_ERROR, QuilApiError, type RestApi} from '#/core/api/RestApi';
import {rowsOf, type SiteRecord} from '#/core/api/siteRows';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import {parseSortFromString} from '#/core/utils/ApiUtils';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {PaidRegistration, Registration} from './actions';
import type {FeeData, PriceField} from './prices';
import {
  STATUS,
  type AgendaConfig,
  type Event,
  type EventSession,
  type EventType,
  type Participant,
  type ParticipantRole,
  type ParticipantStatus,
  type QrCheckInPayload,
  type Speaker,
  type Ticket,
  type Venue,
} from './types';

export const ALREADY_REGISTERED = 'contact_already_registered';
/** Error messages that mean "there is none", not a failure. */
export const NO_EVENT = 'Expected one Event but found 0';
const NO_PRICE_SET = 'There is no price set for this Event.';
/** By default, server crashes mean an empty list, too: events would seem free, and a ticket would be lost. */
const KNOWN_TO_BE_EMPTY = [NOTHING_FOUND_ERROR];

/** Error codes of refused check-ins. Their texts are under `events.qrCode.errors`. */
export const CHECK_IN_REFUSALS = [
  'error_same_status',
  'uncorrect_token',
  'permission_required',
  'not_allowed_status',
  'participant_doesnt_exist',
  'uncorrect_event_id',
  'participant_status_is_not_registered',
] as const;

/** Combines the two conditions of "not over yet" with OR, since an event may have no end. */
const eitherDate = ({start_date, end_date}: AnyRecord) => ({
  or: start_date?.['>='] && end_date?.['>='] ? ['end_date', 'start_date'] : [],
});

/** Requests for data that users and visitors may both read, through different endpoints. */
abstract class EventsReader {
  constructor(protected api: RestApi) {}

  protected abstract list<T extends SiteRecord<T>>(entity: string, options: ListOptions): Promise<T[]>;
  protected abstract get eventsList(): {
    fields: string[];
    fieldsForSnapshot: string[];
    sort: string;
    filters: AnyRecord;
  };
  protected abstract participantEntity: string;

  // Events

  getAllEvents({offset, limit}: PageRange, conditions: AnyRecord) {
    return this.list<Event>('Event', {
      ...this.eventsOptions(conditions),
      fields: this.eventsList.fields,
      limit,
      offset,
    });
  }

  getEventsSnapshot(count: number, conditions: AnyRecord) {
    return this.list<Event>('Event', {
      ...this.eventsOptions(conditions),
      fields: this.eventsList.fieldsForSnapshot,
      limit: count,
    });
  }

  private eventsOptions(conditions: AnyRecord): ListOptions {
    const {filters, sort} = this.eventsList;
    return {sortBy: sort, filters: {...filters, ...conditions}, filtersCombination: eitherDate(conditions)};
  }

  /** Returns an empty list for a free event. */
  async getPriceSet(eventId: Id): Promise<PriceField[]> {
    try {
      const rows = await this.list<PriceField & {values?: unknown}>('FernhopGetPriceSetByEvent', {
        filters: {event_id: eventId},
        handledErrorCodes: [NO_PRICE_SET],
        emptyListErrors: KNOWN_TO_BE_EMPTY,
      });
      // Some sites wrap the fields in another `values`.
      return rows.flatMap((row) => (row.values ? (rowsOf(row.values) as PriceField[]) : row));
    } catch (error) {
      if (error instanceof QuilApiError && error.message === NO_PRICE_SET) return [];
      throw error;
    }
  }

  // Options for filters and forms

  getEventTypes() {
    return this.list<EventType>('OptionValue', choicesOf('event_type'));
  }

  getParticipantRoles() {
    return this.list<ParticipantRole>('OptionValue', {...choicesOf('participant_role'), sortBy: 'label'});
  }

  getParticipantStatuses() {
    return this.list<ParticipantStatus>('ParticipantStatusType', {
      fields: ['id', 'label', 'name'],
      filters: {is_active: '1'},
      sortBy: 'name',
      ...ALL_CHOICES,
    });
  }

  // Participants

  /** `sort` is written as in the sort options: "last_name desc". */
  getParticipantListByEvent(eventId: Id, conditions: AnyRecord, sort: string) {
    return this.list<Participant>(this.participantEntity, {
      ...parseSortFromString(sort),
      filters: {event_id: eventId, ...conditions},
      limit: ALL_ROWS,
    });
  }

  // The agenda

  getAgendaConfig(eventId: Id) {
    return this.list<AgendaConfig>('FernhopAgendaConfig', {filters: {event_id: eventId}});
  }

  getAllSessions(eventId: Id) {
    return this.list<EventSession>('FernhopEventSession', {
      filters: {event_id: eventId, is_display: '1'},
      limit: ALL_ROWS,
    });
  }

  getSpeakers(eventId: Id) {
    return this.list<Speaker>('FernhopSpeaker', {filters: {event_id: eventId}, limit: ALL_ROWS});
  }

  getEventsVenues(locationId: Id) {
    return this.list<Venue>('FernhopVenue', {
      filters: {location_id: locationId, is_active: '1'},
      sortBy: 'weight',
      limit: ALL_ROWS,
    });
  }
}

/** The requests of a user. */
export class EventsApi extends EventsReader {
  protected participantEntity = 'FernhopParticipant';

  protected get eventsList() {
    return AppConfig.events.apiAllEvents;
  }

  protected list<T extends SiteRecord<T>>(entity: string, options: ListOptions) {
    return this.api.getList<T>(entity, options);
  }

  /** Includes the user's own registration. */
  getEvent(id: Id, userId: Id) {
    const {fields, extraRequests} = AppConfig.events.apiAllEvents;
    return this.api.get<Event>('Event', id, {
      fields,
      extraRequests: QuilleryUtils.extractRequest(extraRequests, {id, userId}),
    });
  }

  /** The events of a contact. */
  getParticipants(contactId: Id, {offset, limit}: PageRange, conditions: AnyRecord) {
    return this.contactEvents(contactId, conditions, {fields: AppConfig.events.apiParticipants.fields, limit, offset});
  }

  getParticipantsSnapshot(contactId: Id, count: number, conditions: AnyRecord) {
    const {fieldsForSnapshot} = AppConfig.events.apiParticipants;
    return this.contactEvents(contactId, conditions, {fields: fieldsForSnapshot, limit: count});
  }

  private contactEvents(contactId: Id, conditions: AnyRecord, options: ListOptions) {
    const {apiParticipants, apiAllEvents} = AppConfig.events;
    return this.api.getList<Event>('MyEvent', {
      ...options,
      sortBy: apiAllEvents.sort,
      filters: {contact_id: contactId, ...apiParticipants.filters, ...conditions},
    });
  }

  getParticipantTicket(eventId: Id, contactId: Id) {
    return this.api.getList<Ticket>('FernhopMyTicket', {
      filters: {event_id: eventId, contact_id: contactId},
      emptyListErrors: KNOWN_TO_BE_EMPTY,
    });
  }

  // Registration

  /**
   * Registers a contact. `profile` has the changes to their name and email address, which are written to their contact
   * record; a failure of that doesn't affect the registration.
   */
  async registerToEvent({
    contactId,
    eventId,
    feeData,
    role,
    profile,
  }: {
    contactId: Id;
    eventId: Id;
    feeData: FeeData;
    role?: Id | Id[];
    profile?: Partial<Registration>;
  }) {
    if (profile && Object.values(profile).some((value) => value !== undefined)) {
      const {firstName, secondName, email} = profile;
      const fields = {id: contactId, first_name: firstName, last_name: secondName, email};
      this.api.post('Contact', {fields}).catch(() => {});
    }
    const isFree = !Object.keys(feeData).length;
    return this.api.post(isFree ? 'Participant' : 'FernhopParticipantPayment', {
      fields: {
        event_id: eventId,
        contact_id: contactId,
        role_id: role,
        participant_status_id: isFree ? STATUS.registered : STATUS.payLater,
        send_confirmation: 1,
        ...feeData,
      },
      handledErrorCodes: [ALREADY_REGISTERED],
    });
  }

  /** Returns the path of a payment page on the site. */
  async registerToPaidEvent({contactId, eventId, priceSet}: PaidRegistration): Promise<{link: string}> {
    const rows = await this.api.post(
      'FernhopParticipantPaymentLink',
      {
        fields: {event_id: eventId, contact_id: contactId, price_set: priceSet, sequential: 1},
        handledErrorCodes: [ALREADY_REGISTERED],
      },
      'get',
    );
    return rowsOf(rows)[0] as {link: string; participantPublicKey?: string};
  }

  // Participants

  getParticipant(id: Id) {
    return this.api.get<Participant>('Participant', id);
  }

  updateParticipant(fields: {id: Id; status_id: Id}) {
    return this.api.post('Participant', {fields});
  }

  /** Sets or undoes a check-in. It only affects the participant's record, which is re-fetched anyway. */
  updateCheckInParticipant(fields: QrCheckInPayload & {status_id: Id}) {
    return this.api.post('FernhopParticipant', {fields, handledErrorCodes: CHECK_IN_REFUSALS, changesNothing: true});
  }

  // The agenda

  /**
   * Returns an event's participants, or an empty list if the site refuses them to the user, who may only see the
   * agenda. The event's id is called `eventId` here.
   */
  async getPartisipantsList(eventId: Id): Promise<Participant[]> {
    try {
      return await this.api.getList('FernhopParticipant', {
        filters: {eventId},
        limit: ALL_ROWS,
        handledErrorCodes: 'all',
      });
    } catch (error) {
      if (error instanceof QuilApiError && error.kind === 'API_ERROR') return [];
      throw error;
    }
  }

  updateSessionRequest(id: Id, isFavourite: 0 | 1): Promise<{is_favourite?: Id}> {
    return this.api.post('FernhopFavouriteEventSession', {
      fields: {event_session_id: id, is_favourite: isFavourite},
    });
  }
}

/** The requests of a visitor without a login. */
export class PublicEventsApi extends EventsReader {
  protected participantEntity = 'Participant';

  protected get eventsList() {
    return AppConfig.publicEvents.apiAllEvents;
  }

  protected list<T extends SiteRecord<T>>(entity: string, options: ListOptions) {
    return this.api.getPublic<T>(entity, options);
  }

  /** Returns an empty record if the site shows no such event. */
  getEvent(id: Id) {
    return this.api.getSinglePublic<Partial<Event>>('Event', id, {fields: this.eventsList.fields});
  }

  /** Errors are handled, as a site may refuse the key of a payment that was never completed. */
  async getParticipantTicket(publicKey: string): Promise<Ticket[]> {
    const options = {fields: {public_key: publicKey}, handledErrorCodes: 'all', changesNothing: true} as const;
    return rowsOf(await this.api.postPublic('FernhopPublicParticipant', options, 'get_ticket'));
  }

  /** `participant_public_key` is for fetching the ticket. */
  async registerToEvent(
    eventId: Id,
    {firstName, secondName, email}: Partial<Registration>,
  ): Promise<{contact_id?: Id; status_id: Id; participant_public_key?: string}> {
    const fields = {event_id: eventId, first_name: firstName, last_name: secondName, contact_email: email};
    const created = await this.api.postPublic(
      'FernhopPublicParticipant',
      {fields, handledErrorCodes: [ALREADY_REGISTERED]},
      'create',
    );
    return Object.values<any>(created)[0];
  }

  async registerToPaidEvent({
    firstName,
    secondName,
    email,
    eventId,
    priceSet,
  }: PaidRegistration): Promise<{link: string; participantPublicKey?: string}> {
    const rows = await this.api.postPublic(
      'FernhopParticipantPaymentLink',
      {
        fields: {
          event_id: eventId,
          first_name: firstName,
          last_name: secondName,
          email,
          price_set: priceSet,
          sequential: 1,
        },
        handledErrorCodes: [ALREADY_REGISTERED],
      },
      'get',
    );
    return rowsOf(rows)[0] as {link: string; participantPublicKey?: string};
  }
}
