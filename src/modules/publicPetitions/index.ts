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

/** Petitions for visitors. Which ones were signed is only stored on the phone. */
const publicPetitions = {key: 'publicPetitions', reducer, Actions, createSaga, screens} satisfies FeatureModule;

export default publicPetitions;
