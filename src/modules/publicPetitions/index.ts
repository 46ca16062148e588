import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {sharedScreens} from '#/modules/petitions';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

const screens = {
  publicPetitions: sharedScreens.publicPetitions,
  publicPetition: sharedScreens.petition,
  publicProfile: sharedScreens.checkProfile,
} satisfies ScreenTable;

/** Petitions for visitors: the phone itself remembers what was signed on it. */
const publicPetitions = {key: 'publicPetitions', reducer, Actions, createSaga, screens} satisfies FeatureModule;

export default publicPetitions;
