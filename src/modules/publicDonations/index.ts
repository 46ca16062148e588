import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';

import {publicDonationsConfig} from './config';
import {Actions, createSaga, reducer} from './slice';

const screens = {
  donations: {load: () => import('./screens/Donations'), leadsTo: ['donations.DonationWebPayment']},
} satisfies ScreenTable;

const publicDonations = {
  key: 'publicDonations',
  reducer,
  Actions,
  createSaga,
  config: publicDonationsConfig,
  screens,
} satisfies FeatureModule;

export default publicDonations;
