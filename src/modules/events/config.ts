import {AppConfig} from '#/core/config/AppConfig';
import {buildSettings} from '#/core/config/buildSettings';
import type {TopBarButton} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

/** An event's location and contact details, fetched for users and visitors. */
export const placeFields = [
  'loc_block_id',
  'loc_block_id.email_id.email',
  'loc_block_id.email_2_id.email',
  'loc_block_id.phone_id.phone',
  'loc_block_id.phone_2_id.phone',
  'loc_block_id.phone_id.phone_type_id.label',
  'loc_block_id.phone_2_id.phone_type_id.label',
  'loc_block_id.address_id.country_id.name',
  'loc_block_id.address_id.state_province_id.name',
  'loc_block_id.address_id.city',
  'loc_block_id.address_id.street_address',
  'loc_block_id.address_id.postal_code',
  'loc_block_id.address_id.geo_code_1',
  'loc_block_id.address_id.geo_code_2',
];

type EventsConfig = {
  /** Page size of all event lists. */
  apiEventsPageLimit: number;
  apiAllEvents: {
    fields: string[];
    /** For re-fetching loaded rows. */
    fieldsForSnapshot: string[];
    sort: string;
    filters: Record<string, unknown>;
    /** Values may be functions of {id, userId}. */
    extraRequests: Record<string, unknown>;
  };
  /** The events of one contact. */
  apiParticipants: {fields: string[]; fieldsForSnapshot: string[]; filters: Record<string, unknown>};
  filterList: ConfiguredRow[];
  detailsList: ConfiguredRow[];
  ticketScreen: ConfiguredRow[];
  /** Labels are not translated. */
  sortOptions: {participants: {id: number; value: string; label: string}[]};
  qrCode: {
    /** The start of a ticket's QR code; participant id, underscore and token follow. */
    urlFront: string;
    verifyUrl: (text: string) => boolean;
    parseUrl: (text: string) => {id: string; token: string};
  };
  /** Height of an hour in the agenda, in pixels, before it is stretched for short sessions. */
  agendaItemHeight: number;
  /** Further top bar buttons of the events tab. */
  rightButtons: TopBarButton[];
};

export const eventsConfig: EventsConfig = {
  apiEventsPageLimit: 20,
  apiAllEvents: {
    fields: [
      'title',
      'summary',
      'event_description',
      'start_date',
      'end_date',
      'event_type_id',
      'registration_start_date',
      'registration_end_date',
      'is_map',
      'is_public',
      'is_online_registration',
      'is_monetary',
      'registration_link_text',
      'is_show_location',
      'is_share',
      'max_participants',
      'registered_participants_count',
      'event_full_text',
      'currency',
      'currency_symbol',
      ...placeFields,
      'default_role_id',
    ],
    fieldsForSnapshot: ['id', 'title', 'start_date', 'event_type_id'],
    sort: 'start_date',
    filters: {is_active: 1, is_template: 0},
    extraRequests: {
      registered: ({userId}: {userId: Id}) =>
        userId
          ? {
              'api.Participant.get': {
                return: 'participant_register_date,participant_status,participant_status_id',
                limit: 1,
                contact_id: userId,
              },
            }
          : {},
    },
  },
  apiParticipants: {
    fields: ['id', 'start_date', 'end_date', 'sort_date', 'title', 'event_type_id'],
    fieldsForSnapshot: ['id', 'start_date', 'title'],
    filters: {'event_id.is_active': 1},
  },
  filterList: [{type: 'search'}, {type: 'dateHeader'}, {type: 'date'}, {type: 'typesHeader'}, {type: 'types'}],
  detailsList: [
    {type: 'title'},
    {type: 'time'},
    {type: 'address'},
    {type: 'register'},
    {type: 'priceset'},
    {type: 'summary'},
    {type: 'detailsMenu'},
    {type: 'sectionHeader', title: 'events.details.participants'},
    {type: 'participants'},
    {type: 'phone-1'},
    {type: 'phone-2'},
    {type: 'email-1'},
    {type: 'email-2'},
    {type: 'attached-files'},
    {type: 'share'},
    {type: 'map'},
  ],
  ticketScreen: [
    {type: 'title'},
    {type: 'time'},
    {type: 'address'},
    {type: 'sectionHeader', title: 'events.ticket.yourCode'},
    {type: 'qr-code'},
    {type: 'spacer'},
    {type: 'name'},
    {type: 'role'},
    {type: 'status'},
    {type: 'fee'},
  ],
  sortOptions: {
    participants: [
      {id: 1, value: 'first_name asc', label: 'First name A-Z'},
      {id: 2, value: 'first_name desc', label: 'First name Z-A'},
      {id: 3, value: 'last_name asc', label: 'Last name A-Z'},
      {id: 4, value: 'last_name desc', label: 'Last name Z-A'},
    ],
  },
  qrCode: {
    urlFront: `http://${buildSettings.productHost}/events?qr=`,
    verifyUrl: (text) => text.startsWith(AppConfig.events.qrCode.urlFront),
    parseUrl: (text) => {
      const rest = text.slice(AppConfig.events.qrCode.urlFront.length);
      const end = rest.indexOf('_');
      return {id: rest.slice(0, Math.max(end, 0)), token: rest.slice(end + 1)};
    },
  },
  agendaItemHeight: 68,
  rightButtons: [],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    events: EventsConfig;
  }
}
