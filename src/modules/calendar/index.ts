import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {calendarConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';

const screens = {
  calendar: {
    load: () => import('./screens/Calendar'),
    leadsTo: ['activities.ActivityDetails', 'activities.CreateActivity', 'events.EventDetails'],
  },
  filters: {load: () => import('./screens/Filters'), options: titled('calendar.filter.title')},
} satisfies ScreenTable;

const calendar = {
  key: 'calendar',
  reducer,
  Actions,
  createSaga,
  config: calendarConfig,
  screens,
} satisfies FeatureModule;

export default calendar;
