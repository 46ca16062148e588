import type {FeatureModule} from '#/core/store/FeatureModule';
import {notBuilt} from '#/modules/unbuiltModule';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';
export {SharedSagas} from './worker';

const memberships: FeatureModule = {
  key: 'memberships',
  reducer,
  Actions,
  createSaga,
  screens: {
    memberships: notBuilt('memberships.membershipsScreen.screenTitle'),
    membershipsDashboard: notBuilt('memberships.membershipsScreen.screenTitle'),
    membershipsFilter: notBuilt('memberships.filter.title'),
    renewMembership: notBuilt('memberships.renewScreen.screenTitle'),
    webRenew: notBuilt(null),
    renewSuccess: notBuilt(null),
    membershipCard: notBuilt('memberships.membershipCardScreen.screenTitle'),
    qrCodeScanner: notBuilt(null),
  },
};

export default memberships;
