import {createUnbuiltModule} from '#/modules/unbuiltModule';

import {publicEventsConfig} from './config';

export default createUnbuiltModule({
  key: 'publicEvents',
  storageKey: 'public-events-data',
  config: publicEventsConfig,
  screens: {
    publicEvents: 'events.eventsScreen.screenTitle',
  },
});
