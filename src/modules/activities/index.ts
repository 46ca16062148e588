import {t} from '#/core/i18n/t';
import type {ScreensOf, ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';
import {notBuilt} from '#/modules/unbuiltModule';

import {Actions} from './actions';
import {activitiesConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes, requestKeys} from './actions';
export {INITIAL_STATE, Selectors} from './slice';

const extensionPermission = 'activity.view.my';

const screens = {
  activities: {
    load: () => import('./screens/Activities'),
    extensionPermission,
    leadsTo: ['activities.ActivityDetails', 'activities.CreateActivity'],
  },
  activityDetails: notBuilt('activities.details.title'),
  filter: {load: () => import('./screens/Filter'), options: titled('activities.filter.title')},
  createActivity: notBuilt('activities.creation.addTitle'),
  activitiesForContact: {
    load: () => import('./screens/ActivitiesForContact'),
    extensionPermission,
    options: ({title = t('activities.activitiesScreen.screenTitle')}: {title?: string}) => ({
      topBar: {title: {text: title}},
    }),
  },
} satisfies ScreenTable;

declare module '#/core/navigation/types' {
  interface ScreenPropsById extends ScreensOf<'activities', typeof screens> {}
}

const activities: FeatureModule = {
  key: 'activities',
  reducer,
  Actions,
  createSaga,
  config: activitiesConfig,
  screens,
};

export default activities;
