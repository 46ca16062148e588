import type {ScreensOf, ScreenTable} from '#/core/navigation/types';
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

declare module '#/core/navigation/types' {
  interface ScreenPropsById extends ScreensOf<'publicPetitions', typeof screens> {}
}

/** Petitions for visitors: the phone itself remembers what was signed on it. */
const publicPetitions: FeatureModule = {key: 'publicPetitions', reducer, Actions, createSaga, screens};

export default publicPetitions;
