import {notBuilt} from '#/core/modules/unbuiltModule';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {globalConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';
export {SharedSagas} from './worker';

const globalModule: FeatureModule = {
  key: 'global',
  reducer,
  Actions,
  createSaga,
  config: globalConfig,
  screens: {
    noPermission: notBuilt('emptyStates.noPermissionTitle'),
    updateExtension: notBuilt('emptyStates.updateExtensionTitle'),
    splashScreen: {load: () => import('./screens/SplashOverlay')},
    descriptionScreen: notBuilt(null),
    fullscreenMap: notBuilt('contacts.organization.mapTitle'),
    radioButtonsScreen: {load: () => import('#/ui-kit/RadioButtonsScreen')},
  },
};

export default globalModule;
