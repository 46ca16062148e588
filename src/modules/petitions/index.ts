/*
 * Describes the petitions feature to the app, gathering its reducer, actions, saga, settings and
 * screens in the default export. Screen modules are imported when their `load` is called, and
 * `leadsTo` names the screens that can be opened from them. The pages for reading and signing are
 * defined once and reused by the visitors' module.
 */
import {t} from '#/core/i18n/t';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {petitionsConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

/** The options of a petition's pages, with the petition's own title. */
const ofPetition = ({title}: {title?: string}) => ({
  topBar: {title: {text: title || t('petitions.petitionsScreen.petitionCompletionTitle')}},
});

/** Also registered by `publicPetitions`, for visitors. */
export const sharedScreens = {
  petition: {load: () => import('./screens/Petition'), options: ofPetition, leadsTo: ['petitions.ThankYou']},
  checkProfile: {load: () => import('./screens/CheckProfile'), options: ofPetition, leadsTo: ['petitions.Petition']},
  publicPetitions: {load: () => import('./screens/PublicPetitions'), leadsTo: ['publicPetitions.PublicProfile']},
} satisfies ScreenTable;

/**
 * The shared screens are picked one by one, because the visitors' list among them is not a screen
 * of this module.
 */
const screens = {
  petitions: {
    load: () => import('./screens/Petitions'),
    options: titled('petitions.petitionsScreen.screenTitle'),
    leadsTo: ['petitions.CheckProfile', 'petitions.Petition'],
  },
  checkProfile: sharedScreens.checkProfile,
  petition: sharedScreens.petition,
  thankYou: {load: () => import('./screens/ThankYou'), options: titled('petitions.thankYou.modalTitle')},
} satisfies ScreenTable;

/**
 * `satisfies` checks the object without widening it, so importers keep the exact types of its
 * actions and screens.
 */
const petitions = {
  key: 'petitions',
  reducer,
  Actions,
  createSaga,
  config: petitionsConfig,
  screens,
} satisfies FeatureModule;

export default petitions;
