import type {MessageKey} from '#/core/i18n/t';
import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

import type {RespondentStatus} from './types';

type SurveysConfig = {
  /** The site's entities for surveys and petitions, their respondents and their interviewers. */
  entity: string;
  respondentsEntity: string;
  interviewersEntity: string;
  /** Permissions, any of which gives access to the surveys. */
  permissions: Record<
    'ADMIN' | 'GOTV' | 'INTERVIEW' | 'MANAGE' | 'RELEASE' | 'RESERVE' | 'VIEW_PROFILE' | 'CREATE_PROFILE',
    string
  >;
  /** Oldest version of the server extension that supports surveys. */
  extVersion: string;
  /** The statuses of respondents, as the list, the filter and the chart show them. */
  statusesData: Record<RespondentStatus, {id: RespondentStatus; color: string; label: MessageKey}>;
  /** The chart's colours for the results of interviews, reused from the first one if there are more results. */
  resultStatusColors: string[];
  /** Rows of the surveys' filter. */
  filterList: ConfiguredRow[];
};

export const surveysConfig: SurveysConfig = {
  entity: 'FernhopSurvey',
  respondentsEntity: 'FernhopSurveyRespondent',
  interviewersEntity: 'FernhopSurveyInterviewer',
  permissions: {
    ADMIN: 'surveys.administer_quil_campaign',
    GOTV: 'surveys.gotv_campaign_contacts',
    INTERVIEW: 'surveys.interview_campaign_contacts',
    MANAGE: 'surveys.manage_campaign',
    RELEASE: 'surveys.release_campaign_contacts',
    RESERVE: 'surveys.reserve_campaign_contacts',
    VIEW_PROFILE: 'profile.view',
    CREATE_PROFILE: 'profile.create',
  },
  extVersion: '5.5',
  statusesData: {
    Reserved: {id: 'Reserved', color: '#007aff', label: 'surveys.reservedRespondents.statuses.reserved'},
    Interviewed: {id: 'Interviewed', color: '#11b556', label: 'surveys.reservedRespondents.statuses.interviewed'},
    GOTV: {id: 'GOTV', color: '#616161', label: 'surveys.reservedRespondents.statuses.gotv'},
  },
  resultStatusColors: ['#99019a', '#3467cc', '#2b971c', '#f79903', '#db3813'],
  filterList: [{type: 'search'}, {type: 'header', title: 'surveys.filter.typeField'}, {type: 'types'}],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    surveys: SurveysConfig;
  }
}
