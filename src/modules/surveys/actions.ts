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
  /** By default the current interviewer. */
  interviewerId?: Id;
  /** Fetches the interviewers afterwards, as the change may add or remove one. */
  updateInterviewersList?: boolean;
};

export const {Actions, ActionTypes} = createModuleActions('SURVEYS', {
  // Surveys

  fetchSurveysTypes: () => ({requestKey: 'fetchSurveysTypes'}),
  fetchSurveysTypesSuccess: (types: SurveyType[]) => ({types}),
  fetchSurveysList: () => ({}),
  fetchSurveysListSuccess: (list: Survey[]) => ({list}),
  fetchSurveysListError: () => ({}),
  applySurveyFilter: (filter: SurveysFilter) => ({filter}),
  clearSurveyFilter: () => ({}),
  /** Fetches a survey's questions. */
  fetchSurvey: (surveyId: Id) => ({surveyId, requestKey: `readSurvey-${surveyId}`}),
  fetchSurveySuccess: (survey: OpenSurvey) => ({survey}),

  // Interviewers

  fetchSurveyInterviewers: (surveyId: Id) => ({surveyId}),
  fetchSurveyInterviewersSuccess: (interviewers: Interviewer[]) => ({interviewers}),
  /** Selects the interviewer whose respondents are shown; "0" for all. Fetches them at once if a survey is given. */
  setInterviewer: (id: Id, surveyId?: Id) => ({id, surveyId}),

  // Respondents

  /** Fetches the current interviewer's respondents that match the filter. */
  fetchSurveyRespondents: (surveyId: Id) => ({surveyId}),
  fetchSurveyRespondentsSuccess: (respondents: Respondent[]) => ({respondents}),
  fetchSurveyRespondentsError: () => ({}),
  applyFilter: (filter: RespondentsFilter) => ({filter}),
  clearFilter: () => ({}),
  changeStatus: (change: Change) => ({...change, requestKey: `changeRespondents-${change.surveyId}`}),
  changeStatusSuccess: (status: StatusChange, contactIds: Id[]) => ({status, contactIds}),

  // Reserving

  /** Fetches the contacts that can still be reserved and match the criteria. */
  fetchContactsForReserving: (surveyId: Id, criteria: ReservingCriteria) => ({surveyId, criteria}),
  fetchContactsForReservingSuccess: (respondents: Respondent[]) => ({respondents}),
  fetchContactsForReservingError: () => ({}),
  finishReserving: () => ({}),

  // Interviews

  /** Fetches a respondent's answers. */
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
