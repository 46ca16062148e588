import type {ScreenPropsById, ScreensOf} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';

import activities from './activities';
import auth from './auth';
import calendar from './calendar';
import cases from './cases';
import comments from './comments';
import contacts from './contacts';
import contributions from './contributions';
import customFields from './customFields';
import donations from './donations';
import events from './events';
import globalModule from './global';
import groups from './groups';
import memberships from './memberships';
import more from './more';
import news from './news';
import notes from './notes';
import petitions from './petitions';
import pinCode from './pinCode';
import publicDonations from './publicDonations';
import publicEvents from './publicEvents';
import publicPetitions from './publicPetitions';
import relationships from './relationships';
import search from './search';
import surveys from './surveys';
import tags from './tags';

/** Modules with screens, by key. Comment threads are switched off, so `comments` is only among the `storeModules`. */
const modules = {
  activities,
  auth,
  calendar,
  cases,
  contacts,
  contributions,
  customFields,
  donations,
  events,
  groups,
  memberships,
  more,
  news,
  notes,
  petitions,
  pinCode,
  publicDonations,
  publicEvents,
  publicPetitions,
  relationships,
  search,
  surveys,
  tags,
};

/** Lets the compiler reject a `leadsTo` that names no screen. */
type Linked = {screens?: Record<string, {leadsTo?: (keyof ScreenPropsById)[]}>};
export const featureModules: FeatureModule[] = Object.values<FeatureModule & Linked>(modules);

/** Lets the compiler check the properties that a screen is opened with. */
declare module '#/core/navigation/types' {
  interface ScreenPropsById extends ScreensOf<
    typeof modules & {comments: typeof comments; global: typeof globalModule}
  > {}
}

/** Registered separately, as the navigation shows its screens in place of refused ones. */
export {globalModule};

/** Modules with a slice, in the order in which slices are created and restored: the site's and the login's first. */
export const storeModules: FeatureModule[] = [
  ...new Set<FeatureModule>([globalModule, auth, comments, ...featureModules]),
].filter(({reducer}) => reducer);
