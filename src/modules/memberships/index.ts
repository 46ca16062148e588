import {permissionFor} from '#/core/navigation/shownContact';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {membershipsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';
export {SharedSagas} from './worker';

const extensionVersion = '3.0';

/** For the payment page and the scanner. */
const wholeScreen = {bottomTabs: {visible: false}};

const screens = {
  memberships: {
    load: () => import('./screens/Memberships'),
    extensionVersion,
    extensionPermission: permissionFor('membership.view'),
    leadsTo: ['memberships.RenewMembership', 'memberships.MembershipCard'],
  },
  membershipsDashboard: {
    load: () => import('./screens/MembershipsDashboard'),
    options: titled('memberships.membershipsScreen.screenTitle'),
    extensionVersion,
    extensionPermission: 'membership.view.my',
  },
  membershipsFilter: {
    load: () => import('./screens/MembershipsFilter'),
    options: titled('memberships.filter.title'),
  },
  renewMembership: {
    load: () => import('./screens/RenewMembership'),
    options: titled('memberships.renewScreen.screenTitle'),
  },
  webRenew: {
    load: () => import('./screens/WebRenew'),
    options: () => ({...titled('memberships.renewScreen.renewTitle')(), ...wholeScreen}),
  },
  renewSuccess: {load: () => import('./screens/RenewSuccess')},
  membershipCard: {
    load: () => import('./screens/MembershipCard'),
    options: titled('memberships.membershipCardScreen.screenTitle'),
  },
  qrCodeScanner: {
    load: () => import('./screens/QrCodeScanner'),
    options: {topBar: {visible: false}, ...wholeScreen},
  },
} satisfies ScreenTable;

const memberships = {
  key: 'memberships',
  reducer,
  Actions,
  createSaga,
  config: membershipsConfig,
  screens,
} satisfies FeatureModule;

export default memberships;
