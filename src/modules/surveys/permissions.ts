import {AppConfig} from '#/core/config/AppConfig';
import {anyOf, hasPermission, usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {PermissionMap} from '#/core/utils/QuilleryUtils';

/** What the user may do with respondents. Each of these also requires the permission to interview. */
export const useRespondentPermissions = () => {
  const {INTERVIEW, VIEW_PROFILE, CREATE_PROFILE, RESERVE, RELEASE, GOTV} = AppConfig.surveys.permissions;
  return {
    canViewProfile: usePermission([VIEW_PROFILE, INTERVIEW]),
    canEdit: usePermission([CREATE_PROFILE, INTERVIEW]),
    canReserve: usePermission([RESERVE, INTERVIEW]),
    canRelease: usePermission([RELEASE, INTERVIEW]),
    canGoTV: usePermission([GOTV, INTERVIEW]),
  };
};

/**
 * The permission for a survey's respondents. The permissions for profiles only give access to the surveys themselves.
 */
export const campaignPermission = (access: {permission: PermissionMap}): string => {
  const {VIEW_PROFILE: _view, CREATE_PROFILE: _create, ...campaignPermissions} = AppConfig.surveys.permissions;
  return anyOf(...Object.values(campaignPermissions))(access);
};

export const useHasPartInCampaigns = () =>
  useAppSelector((state) => hasPermission(campaignPermission(state.global))(state));
