import {permissionFor} from '#/core/navigation/shownContact';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {contributionsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

const extensionVersion = '3.0';

const screens = {
  contributions: {
    load: () => import('./screens/Contributions'),
    extensionVersion,
    extensionPermission: permissionFor('contribution.view'),
  },
  contributionFilter: {
    load: () => import('./screens/ContributionFilter'),
    options: titled('contributions.filter.title'),
  },
  contributionsDashboard: {
    load: () => import('./screens/ContributionsDashboard'),
    options: titled('contributions.contributionsScreen.screenTitle'),
    extensionVersion,
    extensionPermission: 'contribution.view.my',
  },
} satisfies ScreenTable;

const contributions = {
  key: 'contributions',
  reducer,
  Actions,
  createSaga,
  config: contributionsConfig,
  screens,
} satisfies FeatureModule;

export default contributions;
