import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';

/** The user's permissions and the site's settings, which decide what menus show. */
export type Access = {permission?: PermissionMap; system?: {ext_version?: string; is_showed_news?: unknown}};

/** Whether the site shows its news. It sends a number as a string, which is "0" for no news. */
export const isNewsShown = ({system}: Access): boolean => Boolean(Number.parseInt(String(system?.is_showed_news), 10));

/** Whether the site's extension supports the feature and at least one of its permissions is granted by a plain "1". */
export const isCampaignAllowed = (feature: 'petitions' | 'surveys', {permission, system}: Access): boolean => {
  const {permissions, extVersion} = AppConfig[feature];
  return (
    QuilleryUtils.isPermission(Object.values(permissions), permission, false, false) &&
    QuilleryUtils.isExtensionVersion(extVersion, system)
  );
};
