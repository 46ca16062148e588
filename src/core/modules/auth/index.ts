import {notBuilt} from '#/core/modules/unbuiltModule';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {authConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const auth: FeatureModule = {
  key: 'auth',
  reducer,
  Actions,
  createSaga,
  config: authConfig,
  screens: {
    login: {load: () => import('./screens/Login'), options: {topBar: {visible: false}}},
    info: notBuilt(null),
    secondaryAuth: notBuilt('auth.secondaryAuth.title'),
    qrScanner: notBuilt(null),
    createAccount: notBuilt('auth.registration.title'),
    successfulRegistration: notBuilt(null),
    permissionDenied: notBuilt('auth.registration.successRegistration.permissionDeniedTitle'),
    noCrm: notBuilt('auth.setupErrors.screenTitle'),
    noExt: notBuilt('auth.setupErrors.screenTitle'),
    noExtOrCrm: notBuilt('auth.setupErrors.screenTitle'),
    noWpPlugin: notBuilt('auth.setupErrors.screenTitle'),
    noPermissions: notBuilt('auth.setupErrors.screenTitle'),
    wrongExtName: notBuilt('auth.setupErrors.screenTitle'),
    noInternet: notBuilt('auth.setupErrors.screenTitle'),
  },
};

export default auth;
