import type {IconName} from '#/icons/Icons';

import {capitalize} from './StringUtils';

/** A feature in a menu. `tFeature(name)` returns its title. */
export type FeatureEntry = {
  name: string;
  /** CRM component that the site must have enabled; empty if the feature is always available. */
  component: string;
  /** The name of the icon, which is only loaded when it is shown. */
  icon: IconName;
};

/** The screen that a feature opens with: `notes.Notes` for `notes`. */
export const getFeatureScreen = (feature: string): string => {
  const name = feature.toLowerCase();
  return `${name}.${capitalize(name)}`;
};

export const enabledFeatures = <Entry extends {component: string}>(features: Entry[], enabled: string[]): Entry[] =>
  features.filter(({component}) => !component || enabled.includes(component));
