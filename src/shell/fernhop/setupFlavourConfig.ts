import {buildSettings} from '#/core/config/buildSettings';
import {setupConfig} from '#/core/config/setupConfig';
import {featureModules, globalModule} from '#/modules';

import {overrides} from './overrides';

/** Applies this edition's settings to the core's: each module's section, then the overrides. */
export const setupFlavourConfig = () =>
  setupConfig({
    root: {quilleryApi: {server: buildSettings.defaultServer}},
    modules: Object.fromEntries([...featureModules, globalModule].map(({key, config}) => [key, config ?? {}])),
    overrides,
  });
