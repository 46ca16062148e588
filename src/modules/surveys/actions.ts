import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';
import type {PollSubmission} from '#/ui-kit/poll/types';

import type {SurveysState} from './slice';
import type {FinishedInterview, OpenSurvey} from './types';

export const {Actions, ActionTypes} = createModuleActions('SURVEYS', {
  /** Reads what a survey asks. */
  fetchSurvey: (surveyId: Id) => ({surveyId, requestKey: `readSurvey-${surveyId}`}),
  fetchSurveySuccess: (survey: OpenSurvey) => ({survey}),
  /** Reads what a respondent answered. */
  fetchCompletedSurvey: (surveyId: Id, contactId: Id) => ({
    surveyId,
    contactId,
    requestKey: `readInterview-${surveyId}-${contactId}`,
  }),
  fetchCompletedSurveySuccess: (interview: FinishedInterview) => ({interview}),
  completeSurvey: (payload: PollSubmission) => ({
    payload,
    requestKey: `completeSurvey-${payload.survey_id}-${payload.contact_id}`,
  }),
  /** The respondents of the current interviewer. */
  fetchSurveyRespondents: (surveyId: Id) => ({surveyId}),
  loadSuccess: (data: Partial<SurveysState>) => ({data}),
});
