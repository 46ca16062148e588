import type {IconName} from '#/icons/Icons';

import {capitalize} from './StringUtils';

/** A feature as menus list it. `tFeature(name)` is what it is called. */
export type FeatureEntry = {
  name: string;
  /** CRM component that the site must have enabled; empty for a feature that is always there. */
  component: string;
  /** By name, so that no drawing is loaded before it is shown. */
  icon: IconName;
};

/** The screen that a feature opens with: `notes.Notes` for `notes`. */
export const getFeatureScreen = (feature: string): string => {
  const name = feature.toLowerCase();
  return `${name}.${capitalize(name)}`;
};

/** The features that this site has. */
export const enabledFeatures = <Entry extends {component: string}>(features: Entry[], enabled: string[]): Entry[] =>
  features.filter(({component}) => !component || enabled.includes(component));
