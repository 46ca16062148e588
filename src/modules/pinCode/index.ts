import type {FeatureModule} from '#/core/store/FeatureModule';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const pinCode = {
  key: 'pinCode',
  reducer,
  Actions,
  createSaga,
  screens: {pinCode: {load: () => import('./screens/PinCode'), isLock: true}},
} satisfies FeatureModule;

export default pinCode;
