export const surveysConfig = {
  /** Surveys and petitions, the people asked, and those who ask them. */
  entity: 'FernhopSurvey',
  respondentsEntity: 'FernhopSurveyRespondent',
  interviewersEntity: 'FernhopSurveyInterviewer',
  /** Rights, any of which opens the surveys. */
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
  /** Oldest server extension that serves them. */
  extVersion: '5.5',
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    surveys: typeof surveysConfig;
  }
}
