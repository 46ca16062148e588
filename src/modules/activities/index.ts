import {t} from '#/core/i18n/t';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {activitiesConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {INITIAL_STATE, Selectors} from './slice';

const extensionPermission = 'activity.view.my';

const screens = {
  activities: {
    load: () => import('./screens/Activities'),
    extensionPermission,
    leadsTo: ['activities.ActivityDetails', 'activities.CreateActivity'],
  },
  activityDetails: {
    load: () => import('./screens/ActivityDetails'),
    extensionPermission,
    options: titled('activities.details.title'),
    leadsTo: ['activities.CreateActivity'],
  },
  filter: {load: () => import('./screens/Filter'), options: titled('activities.filter.title')},
  createActivity: {
    load: () => import('./screens/CreateActivity'),
    options: ({editable}: {editable?: boolean}) =>
      titled(editable ? 'activities.creation.editTitle' : 'activities.creation.addTitle')(),
    leadsTo: ['search.SearchModal'],
  },
  activitiesForContact: {
    load: () => import('./screens/ActivitiesForContact'),
    extensionPermission,
    options: ({title = t('activities.activitiesScreen.screenTitle')}: {title?: string}) => ({
      topBar: {title: {text: title}},
    }),
  },
} satisfies ScreenTable;

const activities = {
  key: 'activities',
  reducer,
  Actions,
  createSaga,
  config: activitiesConfig,
  screens,
} satisfies FeatureModule;

export default activities;
