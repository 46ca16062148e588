import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';

/** What the menus know of the user and the site. */
export type Access = {permission?: PermissionMap; system?: {ext_version?: string; is_showed_news?: unknown}};

/** The site says how it shows its news: a number in a text, 0 for not at all. */
export const isNewsShown = ({system}: Access): boolean => Boolean(Number.parseInt(String(system?.is_showed_news), 10));

/** Petitions and surveys need a new enough site and any of their rights, each of them plainly granted. */
export const isCampaignAllowed = (feature: 'petitions' | 'surveys', {permission, system}: Access): boolean => {
  const {permissions, extVersion} = AppConfig[feature];
  return (
    QuilleryUtils.isPermission(Object.values(permissions), permission, false, false) &&
    QuilleryUtils.isExtensionVersion(extVersion, system)
  );
};
