import {QuilApiError, type RestApi} from '#/core/api/RestApi';
import {describeError} from '#/core/utils/describeError';
import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';

import {GlobalApi} from './api';
import type {SystemInfo, TabOption} from './types';

/** Facts about a site and the user's permissions there. The app works without the optional ones. */
export type SiteFacts = {
  components?: string[] | Record<string, string>;
  permission: PermissionMap;
  system: SystemInfo;
  tabs?: TabOption[];
};

export const NO_SYSTEM_INFO = 'The site gave no system info';

/** Older extensions don't order the tabs. */
const ORDERED_TABS_VERSION = '5.7';
export const ordersTabs = (system: SystemInfo) => QuilleryUtils.isExtensionVersion(ORDERED_TABS_VERSION, system);

const optional = async <Result>(request: Promise<Result>): Promise<Result | undefined> => {
  try {
    return await request;
  } catch (error) {
    console.warn(`SITE FACTS ERROR: ${describeError(error)}`);
    return undefined;
  }
};

/** Called during a login that may still be refused: uses the login's own client, and leaves the state as it is. */
export const readSiteFacts = async (client: RestApi): Promise<SiteFacts> => {
  const api = new GlobalApi(client);
  const [settings] = (await optional(api.getBackendEnabledComponents())) ?? [];
  const [permission = {}] = await api.getPermission();
  const [system] = await api.getSystemInfo();
  if (!system) throw new QuilApiError('WRONG_REPONSE_FORMAT', NO_SYSTEM_INFO);
  const tabs = ordersTabs(system) ? await optional(api.getOrderedTabs()) : undefined;
  return {components: settings?.enable_components, permission, system, tabs};
};
