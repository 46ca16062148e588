import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {loadPublicEvents} from '#/modules/events';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {publicEventsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

/** The visitors' events tab, built from the lists of the `events` module. */
const screens = {
  publicEvents: {
    load: loadPublicEvents,
    options: titled('events.eventsScreen.screenTitle'),
    leadsTo: ['events.EventDetails', 'events.EventRegistration'],
  },
} satisfies ScreenTable;

const publicEvents = {
  key: 'publicEvents',
  reducer,
  Actions,
  createSaga,
  config: publicEventsConfig,
  screens,
} satisfies FeatureModule;

export default publicEvents;
