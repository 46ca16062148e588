import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';
import type {PollSubmission} from '#/ui-kit/poll/types';

import type {SurveysState} from './slice';
import type {
  FinishedInterview,
  Interviewer,
  OpenSurvey,
  ReservingCriteria,
  Respondent,
  RespondentsFilter,
  StatusChange,
  Survey,
  SurveysFilter,
  SurveyType,
} from './types';

type Change = {
  status: StatusChange;
  surveyId: Id;
  respondentsIds: Id[];
  /** Without one the current interviewer. */
  interviewerId?: Id;
  /** Reads the interviewers again afterwards: one may have come or gone. */
  updateInterviewersList?: boolean;
};

export const {Actions, ActionTypes} = createModuleActions('SURVEYS', {
  // Surveys

  fetchSurveysTypes: () => ({}),
  fetchSurveysTypesSuccess: (types: SurveyType[]) => ({types}),
  fetchSurveysList: () => ({}),
  fetchSurveysListSuccess: (list: Survey[]) => ({list}),
  fetchSurveysListError: () => ({}),
  applySurveyFilter: (filter: SurveysFilter) => ({filter}),
  clearSurveyFilter: () => ({}),
  /** Reads what a survey asks. */
  fetchSurvey: (surveyId: Id) => ({surveyId, requestKey: `readSurvey-${surveyId}`}),
  fetchSurveySuccess: (survey: OpenSurvey) => ({survey}),

  // Interviewers

  /** Everybody who asks people for a survey. */
  fetchSurveyInterviewers: (surveyId: Id) => ({surveyId}),
  fetchSurveyInterviewersSuccess: (interviewers: Interviewer[]) => ({interviewers}),
  /** Whose respondents are shown; "0" for everybody's. With a survey they are read at once. */
  setInterviewer: (id: Id, surveyId?: Id) => ({id, surveyId}),

  // Respondents

  /** Those of the current interviewer whom the filter leaves. */
  fetchSurveyRespondents: (surveyId: Id) => ({surveyId}),
  fetchSurveyRespondentsSuccess: (respondents: Respondent[]) => ({respondents}),
  fetchSurveyRespondentsError: () => ({}),
  applyFilter: (filter: RespondentsFilter) => ({filter}),
  clearFilter: () => ({}),
  changeStatus: (change: Change) => ({...change, requestKey: `changeRespondents-${change.surveyId}`}),
  changeStatusSuccess: (status: StatusChange, contactIds: Id[]) => ({status, contactIds}),

  // Reserving

  /** Contacts who may still be asked and fit the criteria. */
  fetchContactsForReserving: (surveyId: Id, criteria: ReservingCriteria) => ({surveyId, criteria}),
  fetchContactsForReservingSuccess: (respondents: Respondent[]) => ({respondents}),
  fetchContactsForReservingError: () => ({}),
  finishReserving: () => ({}),

  // Interviews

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
  completeSurveySuccess: (payload: PollSubmission) => ({payload}),

  loadSuccess: (data: Partial<SurveysState>) => ({data}),
});
