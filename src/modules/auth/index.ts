import {t} from '#/core/i18n/t';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {authConfig} from './config';
import {setupErrorScreen} from './setupErrors';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const auth = {
  key: 'auth',
  reducer,
  Actions,
  createSaga,
  config: authConfig,
  screens: {
    // Part of the start file, as it's the first screen of every new user: a file of its own would cost another request.
    login: {
      // eslint-disable-next-line @typescript-eslint/no-require-imports -- runs when the screen is shown
      load: async () => require('./screens/Login') as typeof import('./screens/Login'),
      options: {topBar: {visible: false}},
    },
    info: {load: () => import('./screens/Info')},
    secondaryAuth: {load: () => import('./screens/SecondaryAuth'), options: titled('auth.secondaryAuth.title')},
    qrScanner: {load: () => import('./screens/QrScanner'), options: {topBar: {visible: false}}},
    createAccount: {load: () => import('./screens/CreateAccount'), options: titled('auth.registration.title')},
    successfulRegistration: {
      load: () => import('./screens/SuccessfulRegistration'),
      options: ({title}: {title?: string}) => ({topBar: {title: {text: title}, backButton: {visible: false}}}),
    },
    permissionDenied: {load: () => import('./screens/PermissionDenied')},
    noCrm: setupErrorScreen('noCrm'),
    noExt: setupErrorScreen('noExt'),
    noExtOrCrm: setupErrorScreen('noExtOrCrm'),
    noWpPlugin: setupErrorScreen('noWpPlugin'),
    noPermissions: setupErrorScreen('noPermissions'),
    wrongExtName: setupErrorScreen('wrongExtName'),
    noInternet: {
      load: () => import('./screens/NoInternet'),
      options: ({backButtonVisible = false}) => ({
        topBar: {title: {text: t('auth.setupErrors.screenTitle')}, backButton: {visible: backButtonVisible}},
      }),
    },
  },
} satisfies FeatureModule;

export default auth;
