import {AppConfig} from '#/core/config/AppConfig';
import {anyOf, may, useMay} from '#/core/store/rights';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {PermissionMap} from '#/core/utils/QuilleryUtils';

/** What the user may do with respondents. Each of these also requires the right to interview. */
export const useRespondentRights = () => {
  const {INTERVIEW, VIEW_PROFILE, CREATE_PROFILE, RESERVE, RELEASE, GOTV} = AppConfig.surveys.permissions;
  return {
    canViewProfile: useMay([VIEW_PROFILE, INTERVIEW]),
    canEdit: useMay([CREATE_PROFILE, INTERVIEW]),
    canReserve: useMay([RESERVE, INTERVIEW]),
    canRelease: useMay([RELEASE, INTERVIEW]),
    canGoTV: useMay([GOTV, INTERVIEW]),
  };
};

/** The permission for a survey's respondents. The rights to profiles only give access to the surveys themselves. */
export const campaignRight = (access: {permission: PermissionMap}): string => {
  const {VIEW_PROFILE: _view, CREATE_PROFILE: _create, ...campaignRights} = AppConfig.surveys.permissions;
  return anyOf(...Object.values(campaignRights))(access);
};

export const useHasPartInCampaigns = () => useAppSelector((state) => may(campaignRight(state.global))(state));
