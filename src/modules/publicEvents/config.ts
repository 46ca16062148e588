import type {TopBarButton} from '#/core/navigation/types';
import {placeFields} from '#/modules/events/config';

export const publicEventsConfig = {
  /** The site's events as visitors see them. */
  apiAllEvents: {
    fields: [
      'id',
      'title',
      'event_title',
      'summary',
      'description',
      'event_description',
      'event_type_id',
      'is_public',
      'is_map',
      'start_date',
      'event_start_date',
      'end_date',
      'event_end_date',
      'is_online_registration',
      'registered_participants_count',
      'registration_link_text',
      'event_full_text',
      'is_monetary',
      'is_show_location',
      'is_share',
      'currency_symbol',
      'currency',
      'max_participants',
      ...placeFields,
      'registration_start_date',
      'registration_end_date',
    ],
    fieldsForSnapshot: ['id', 'title', 'start_date', 'event_type_id'],
    sort: 'start_date',
    filters: {is_active: 1, is_public: 1},
  },
  /** Only the first is used: on the left of every visitors' tab, it leads to the choice of another site. */
  leftButtons: [{id: 'publicEvents-back', testID: 'publicEvents-back', component: 'fernhop.BackNavBarButton'}],
  /** Additional buttons next to the login. */
  rightButtons: [] as TopBarButton[],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    publicEvents: typeof publicEventsConfig;
  }
}
