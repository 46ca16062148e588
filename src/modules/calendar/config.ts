import type {TopBarButton} from '#/core/navigation/types';

export const calendarConfig = {
  entity: 'FernhopCalendar',
  /** Fields to request; empty for the site's default. */
  apiFields: [] as string[],
  sort: 'start_date',
  sortAsc: true,
  filters: {},
  filterUI: [{type: 'header', title: 'calendar.filter.typesHeader'}, {type: 'types'}],
  /** Further buttons of the calendar's top bar. */
  rightButtons: undefined as TopBarButton[] | undefined,
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    calendar: typeof calendarConfig;
  }
}
