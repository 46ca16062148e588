import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'calendar',
  storageKey: 'calendar-data',
  screens: {
    calendar: 'calendar.calendarScreen.screenTitle',
    filters: 'calendar.filter.title',
  },
});
