import {palette} from '#/icons/colours';

import {AppConfig, type AppConfigSections, type AppConfigType, type BaseConfig} from './AppConfig';
import {baseConfig} from './baseConfig';
import {deepMerge} from './deepMerge';

type DeepPartial<T> = T extends (infer Item)[]
  ? Item[]
  : T extends object
    ? {[Key in keyof T]?: DeepPartial<T[Key]>}
    : T;

/** What an edition of the app adds to the core. */
export type FlavourConfig = {
  root?: DeepPartial<BaseConfig>;
  debug?: Record<string, boolean>;
  modules?: Partial<Record<keyof AppConfigSections | string, object>>;
  overrides?: DeepPartial<AppConfigType>;
};

/** Fills `AppConfig` in place: overrides win over module sections, those over the root settings and the base values. */
export const setupConfig = ({root = {}, debug = {}, modules = {}, overrides = {}}: FlavourConfig) => {
  const config = AppConfig as Record<string, any>;
  Object.assign(config, deepMerge<object>(root, baseConfig));
  config.debug = deepMerge(debug, config.debug);
  for (const [key, section] of Object.entries(modules)) {
    if (section) config[key] = deepMerge(section, config[key] ?? {});
  }
  Object.assign(config, deepMerge<object>(overrides, config));
  const {main, link, secondAttractiveColor} = AppConfig.colors;
  Object.assign(palette, {main, link, secondAttractiveColor});
};
