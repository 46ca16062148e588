import {AppConfig} from '#/core/config/AppConfig';
import {useMay} from '#/core/store/rights';

/** What the user may do with respondents. Each takes the right to interview as well. */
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
