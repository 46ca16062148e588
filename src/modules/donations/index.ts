import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {donationsConfig} from './config';
import {Actions, createSaga, reducer} from './slice';

const screens = {
  donations: {
    load: () => import('./screens/Donations'),
    options: titled('donations.donationsScreen.screenTitle'),
    leadsTo: ['donations.DonationWebPayment'],
  },
  donationWebPayment: {
    load: () => import('./screens/DonationWebPayment'),
    options: () => ({...titled('donations.renewScreen.renewTitle')(), bottomTabs: {visible: false}}),
  },
} satisfies ScreenTable;

const donations = {
  key: 'donations',
  reducer,
  Actions,
  createSaga,
  config: donationsConfig,
  screens,
} satisfies FeatureModule;

export default donations;
