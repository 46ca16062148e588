import type {Id} from '#/core/utils/values';

/**
 * An event under the site's own field names. How much of it is held depends on how it came: a row of a list has a title
 * and dates, an event that was opened has everything, and so have the people who take part in it.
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
  /** What to tell when it is full. */
  event_full_text?: string;
  currency?: string;
  currency_symbol?: string;
  /** The place; venues hang on it. */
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
  /** The role of those who register themselves. */
  default_role_id?: Id;
  /** Its web page. */
  url?: string;
  /** The user's own registration; only a user's read of one event has it. */
  'api.Participant.get'?: {values?: OwnRegistration[]};
  'api.Attachment.get'?: {values?: Attachment[]};
};

/** Who takes part in an event. They stand beside its record, which stays as it is when somebody is checked in. */
export type EventParticipants = {
  /** Everybody who is known. */
  participants: Record<string, Participant>;
  /** Everybody who takes part, in the chosen order. */
  participantIds: string[];
  /** Those whom the participants' filter lets through, while one is in force. */
  foundIds?: string[];
  /** Filter and order with which both were read. */
  readChoice?: string;
  /** Those for the door: registered or already there. */
  participantByStatusIds: string[];
};

export type OwnRegistration = {
  contact_id?: Id;
  participant_register_date?: string;
  participant_status?: string;
  participant_status_id?: Id;
};

type Attachment = {id?: Id; name?: string; url: string};

/** A row of a list, or the whole record, which has no `participant_id`: there `id` is the same. */
export type Participant = {
  id?: Id;
  participant_id?: Id;
  contact_id?: Id;
  event_id?: Id;
  display_name?: string;
  image_URL?: string;
  contact_type?: string;
  participant_role?: string;
  /** A status by its name, such as `Attended`. */
  participant_status?: string;
  participant_status_id?: Id;
  /** Stands in the participant's ticket beside the id. */
  qr_token?: string;
};

export type EventType = {id: Id; label: string; name: string; value: string};

export type ParticipantStatus = {id: Id; label: string; name: string};

/** Statuses that the app itself gives. */
export const STATUS = {registered: '1', attended: '2', payLater: '5'} as const;
/** Who has one of these stands in the list at the door. */
export const DOOR_STATUSES: Record<string, string> = {[STATUS.registered]: 'Registered', [STATUS.attended]: 'Attended'};

export type ParticipantRole = {id: Id; label: string; name: string; value: string};

export type Ticket = {
  event_name?: string;
  event_start_date?: string;
  event_end_date?: string;
  participant_contact_display_name?: string;
  participant_role_name?: string;
  participant_status_name?: string;
  /** With its currency; empty when it was free. */
  participant_fee_amount_currency?: string;
  /** Address of the QR code's picture. */
  qr_code_link?: string;
  /** Made here: the picture itself, which shows without a connection too. */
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
  /** Their participant ids, joined by commas. */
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

export type AgendaConfig = {is_active?: Id};

export type EventFilter = {
  /** Names of event types; none for all. */
  types: string[];
  /** Part of the title. */
  term: string;
  /** Current and future events only; without it all, or those between the dates. */
  dateType: boolean;
  /** Milliseconds since 1970, 0 where none is set. */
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

/** What a ticket's QR code says, and the event at whose door it is shown. */
export type QrCheckInPayload = {participant_id: string; qr_token: string; event_id: string};

/** A registration made on this phone while nobody was logged in, or a payment that leads to one. */
export type PublicRegistration = {
  /** Unknown after a payment on the site's page. */
  contactId?: Id;
  /** Milliseconds since 1970. */
  regDate: number;
  statusId: Id;
  /** Address of the site. */
  domain: string;
  /** Opens the ticket. */
  publicKey?: string;
  /** The payment page was opened, and hasn't thanked. Unless the site has a ticket for it, this is no registration. */
  isPaying?: boolean;
  /** Keys of earlier payment pages for the same event: one of those payments may still go through. */
  earlierKeys?: string[];
};

/** `myActual` has the user's events that are not over, and so has `contact-5` for that contact. */
export type EventListKey = 'all' | 'myActual' | 'myPast' | `contact-${Id}`;

/** What the user takes part in, or a visitor on this phone. */
export const OWN_LISTS: EventListKey[] = ['myActual', 'myPast'];
