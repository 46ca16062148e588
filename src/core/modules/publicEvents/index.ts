import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'publicEvents',
  storageKey: 'public-events-data',
  screens: {
    publicEvents: 'events.eventsScreen.screenTitle',
  },
});
