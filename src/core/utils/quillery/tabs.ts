import {ImageAssets} from '#/core/assets/ImageAssets';
import {tFeature} from '#/core/i18n/t';
import type {TabItem} from '#/core/navigation/types';
import {getFeatureScreen} from '#/core/utils/features';
import {Icons, type IconComponent} from '#/icons/Icons';

/** The features that a site can arrange as tabs, with the CRM component that each of them needs. */
const FEATURES = {
  Calendar: '',
  Events: 'QuilEvent',
  Cases: 'QuilCase',
  Activities: '',
  Contacts: '',
  Relationships: '',
  Memberships: '',
  Contributions: '',
  Notes: '',
  Groups: '',
  Tags: '',
  Surveys: '',
} as const;

const featureOf = (tabKey: string) =>
  (Object.keys(FEATURES) as (keyof typeof FEATURES)[]).find((name) => tabKey === `fernhop_tab_${name.toLowerCase()}`);

/** Returns the bottom tab for a tab key of the server, or undefined if this version of the app doesn't know the key. */
export const getTabsItem = (tabKey: string): TabItem | undefined => {
  const feature = featureOf(tabKey);
  if (!feature) return undefined;
  const name = feature.toLowerCase();
  return {
    label: tFeature(name),
    screen: `fernhop.${getFeatureScreen(feature)}`,
    icon: ImageAssets.get(`tabs/${name}`),
    selectedIcon: ImageAssets.get(`tabs/${name}-active`),
    crmComponent: FEATURES[feature],
  };
};

export type DrawerItem = {name: string; component: string; icon: IconComponent};

/** The same for the side menu. */
export const getDrawerItem = (tabKey: string): DrawerItem | undefined => {
  const feature = featureOf(tabKey);
  return feature && {name: feature.toLowerCase(), component: '', icon: Icons[feature]};
};
