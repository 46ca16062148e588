import type {ScreenOptions} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {globalConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';
export {SharedSagas} from './worker';

const withTitle = ({title = ''}: {title?: string}): ScreenOptions => ({topBar: {title: {text: title}}});

const globalModule = {
  key: 'global',
  reducer,
  Actions,
  createSaga,
  config: globalConfig,
  screens: {
    noPermission: {load: () => import('./screens/NoPermission'), options: withTitle},
    updateExtension: {load: () => import('./screens/UpdateExtension'), options: withTitle},
    splashScreen: {load: () => import('./screens/SplashOverlay')},
    descriptionScreen: {
      load: () => import('./screens/DescriptionScreen'),
      options: ({mainTitle}: {mainTitle?: string}) => withTitle({title: mainTitle}),
    },
    fullscreenMap: {
      load: () => import('./screens/FullscreenMap'),
      options: titled('contacts.organization.mapTitle'),
    },
    radioButtonsScreen: {load: () => import('#/ui-kit/inputs/RadioButtonsScreen')},
  },
} satisfies FeatureModule;

export default globalModule;
