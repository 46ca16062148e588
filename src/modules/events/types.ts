import type {OptionValue} from '#/core/api/choicesOf';
import type {Id} from '#/core/utils/values';

/**
 * An event, with the site's field names. Rows of a contact's list have little more than a title and dates; an event
 * that was opened has all fields.
 */
export type Event = {
  id: Id;
  title?: string;
  summary?: string;
  /** HTML. */
  event_description?: string;
  start_date?: string;
  /** Empty for an event without an end. */
  end_date?: string;
  /** The `value` of an `EventType`. */
  event_type_id?: Id;
  registration_start_date?: string;
  registration_end_date?: string;
  is_map?: Id;
  is_public?: Id;
  is_share?: Id;
  is_show_location?: Id;
  is_monetary?: Id;
  is_online_registration?: Id;
  is_allow_mobile_registration?: Id;
  /** Caption of the button that leads to the registration. */
  registration_link_text?: string;
  /** Empty: no limit. */
  max_participants?: Id;
  registered_participants_count?: Id;
  /** Shown when the event is full. */
  event_full_text?: string;
  currency?: string;
  currency_symbol?: string;
  /** The event's location, which its venues belong to. */
  loc_block_id?: Id;
  'loc_block_id.email_id.email'?: string;
  'loc_block_id.email_2_id.email'?: string;
  'loc_block_id.phone_id.phone'?: string;
  'loc_block_id.phone_2_id.phone'?: string;
  'loc_block_id.phone_id.phone_type_id.label'?: string;
  'loc_block_id.phone_2_id.phone_type_id.label'?: string;
  'loc_block_id.address_id.country_id.name'?: string;
  'loc_block_id.address_id.state_province_id.name'?: string;
  'loc_block_id.address_id.city'?: string;
  'loc_block_id.address_id.street_address'?: string;
  'loc_block_id.address_id.postal_code'?: string;
  'loc_block_id.address_id.geo_code_1'?: string;
  'loc_block_id.address_id.geo_code_2'?: string;
  /** The role of people who register themselves. */
  default_role_id?: Id;
  /** Address of its web page. */
  url?: string;
  /** The user's own registration. Only present once a user has opened the event. */
  'api.Participant.get'?: {values?: OwnRegistration[]};
  'api.Attachment.get'?: {values?: Attachment[]};
};

/** An event's participants, kept apart from the event, so that a check-in doesn't change its record. */
export type EventParticipants = {
  /** All known participants, by id. */
  participants: Record<string, Participant>;
  /** All participants, in the chosen order. */
  participantIds: string[];
  /** The participants that match the filter, while one is active. */
  foundIds?: string[];
  /** The filter and order that both lists were fetched with. */
  readChoice?: string;
  /** Participants for the check-in list: registered or attended. */
  participantByStatusIds: string[];
};

export type OwnRegistration = {
  contact_id?: Id;
  participant_register_date?: string;
  participant_status?: string;
  participant_status_id?: Id;
};

type Attachment = {id?: Id; name?: string; url: string};

/** A list row or a whole record. The latter has no `participant_id`; its `id` is the same. */
export type Participant = {
  id?: Id;
  participant_id?: Id;
  contact_id?: Id;
  event_id?: Id;
  display_name?: string;
  image_URL?: string;
  contact_type?: string;
  participant_role?: string;
  /** The status name, such as `Attended`. */
  participant_status?: string;
  participant_status_id?: Id;
  /** Part of the ticket's QR code, after the participant id. */
  qr_token?: string;
};

export type EventType = OptionValue;

export type ParticipantStatus = {id: Id; label: string; name: string};

/** Ids of the statuses that the app sets. */
export const STATUS = {registered: '1', attended: '2', payLater: '5'} as const;
/** Names, by id, of the statuses that the check-in list shows. */
export const DOOR_STATUSES: Record<string, string> = {[STATUS.registered]: 'Registered', [STATUS.attended]: 'Attended'};

export type ParticipantRole = OptionValue;

export type Ticket = {
  event_name?: string;
  event_start_date?: string;
  event_end_date?: string;
  participant_contact_display_name?: string;
  participant_role_name?: string;
  participant_status_name?: string;
  /** Includes the currency; empty if the event was free. */
  participant_fee_amount_currency?: string;
  /** Address of the QR code's picture. */
  qr_code_link?: string;
  /** Added by the app: the picture as a data URL, so that it shows offline. */
  qr_code_picture?: string;
};

export type EventSession = {
  id: Id;
  event_id?: Id;
  title?: string;
  description?: string;
  start_time: string;
  end_time?: string;
  start_time_formatted?: string;
  end_time_formatted?: string;
  venue_id?: Id;
  venue_name?: string;
  /** The speakers' participant ids, separated by commas. */
  speakers_id?: string;
  speakers_names?: {id: Id}[];
  participants?: {contact_id: Id}[];
  is_favourite?: Id;
};

export type Speaker = {
  id?: Id;
  participant_id?: Id;
  contact_id?: Id;
  event_id?: Id;
  display_name?: string;
  image_URL?: string;
  job_title?: string;
  current_employer?: string;
  current_employer_id?: Id;
  participant_bio?: string;
};

export type Venue = {
  id: Id;
  name?: string;
  description?: string;
  address?: string;
  address_description?: string;
  latitude?: string;
  longitude?: string;
  background_color?: string;
  border_color?: string;
  weight?: Id;
  attached_files?: {url: string; type?: string}[];
};

export type AgendaConfig = {is_active?: Id | boolean};

export type EventFilter = {
  /** Names of event types; empty for all. */
  types: string[];
  /** Part of the title. */
  term: string;
  /** Current and future events only; otherwise all, or those between the dates. */
  dateType: boolean;
  /** Milliseconds since 1970; 0 if not set. */
  startDate: number;
  endDate: number;
};

export type ParticipantFilter = {
  name: string;
  /** Values of roles. */
  role_id: string[];
  /** Ids of statuses. */
  status_id: string[];
};

/** The contents of a ticket's QR code, and the event that it is checked in for. */
export type QrCheckInPayload = {participant_id: string; qr_token: string; event_id: string};

/** A registration made on this phone without a login, or a payment that may lead to one. */
export type PublicRegistration = {
  /** Unknown after a payment on the site's page. */
  contactId?: Id;
  /** Milliseconds since 1970. */
  regDate: number;
  statusId: Id;
  /** Address of the site. */
  domain: string;
  /** For fetching the ticket. */
  publicKey?: string;
  /** The payment page was opened but hasn't confirmed. Only a registration if the site has a ticket for it. */
  isPaying?: boolean;
  /** Keys of earlier payment pages for the same event: one of those payments may still go through. */
  earlierKeys?: string[];
};

/** `myActual` lists the user's events that aren't over, `contact-5` those of contact 5. */
export type EventListKey = 'all' | 'myActual' | 'myPast' | `contact-${Id}`;

/** The events that the user, or a visitor on this phone, has registered for. */
export const OWN_LISTS: EventListKey[] = ['myActual', 'myPast'];
