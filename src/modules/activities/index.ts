import type {FeatureModule} from '#/core/store/FeatureModule';
import {notBuilt} from '#/modules/unbuiltModule';

import {Actions} from './actions';
import {activitiesConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes, requestKeys} from './actions';
export {INITIAL_STATE, Selectors} from './slice';

const activities: FeatureModule = {
  key: 'activities',
  reducer,
  Actions,
  createSaga,
  config: activitiesConfig,
  screens: {
    activities: notBuilt('activities.activitiesScreen.screenTitle'),
    activityDetails: notBuilt('activities.details.title'),
    filter: notBuilt('activities.filter.title'),
    createActivity: notBuilt('activities.creation.addTitle'),
    activitiesForContact: notBuilt(null),
  },
};

export default activities;
