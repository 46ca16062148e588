import {ALL_CHOICES, ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {Id} from '#/core/utils/values';
import type {PollSubmission} from '#/ui-kit/poll/types';

import {
  PETITION_ACTIVITY_TYPE_NAME,
  type Interviewer,
  type ReservingCriteria,
  type Respondent,
  type RespondentsFilter,
  type SignedValues,
  type StatusChange,
  type StructureReply,
  type Survey,
  type SurveysFilter,
  type SurveyType,
} from './types';

/** The surveys module's requests. The site's survey entities expect a list's `limit` among its filters. */
export class SurveysApi {
  constructor(private api: RestApi) {}

  getSurveysTypes() {
    return this.api.getList<SurveyType>('OptionValue', {
      filters: {option_group_id: 'activity_type', component_id: 'QuilCampaign'},
      ...ALL_CHOICES,
    });
  }

  /** By default returns surveys of all types except petitions. */
  getSurveysList(filter: SurveysFilter) {
    const types = filter.activity_type_id;
    return this.api.getList<Survey>(AppConfig.surveys.entity, {
      action: 'get_contact_surveys',
      filters: {
        limit: ALL_ROWS,
        ...filter,
        title: {LIKE: filter.title},
        activity_type_id: types.length ? {IN: types} : {'!=': PETITION_ACTIVITY_TYPE_NAME},
        is_active: 1,
      },
    });
  }

  getSurvey(surveyId: Id) {
    return this.api.get<StructureReply>(AppConfig.surveys.entity, surveyId, {action: 'get_structure'});
  }

  getCompletedSurvey(surveyId: Id, contactId: Id) {
    return this.api.getList<SignedValues>(AppConfig.surveys.entity, {
      action: 'get_signed_values',
      filters: {survey_id: surveyId, contact_id: contactId},
    });
  }

  getSurveyRespondents(surveyId: Id, interviewerId: Id, filter: RespondentsFilter) {
    const {survey_status: statuses} = filter;
    return this.api.getList<Respondent>(AppConfig.surveys.respondentsEntity, {
      filters: {
        limit: ALL_ROWS,
        survey_id: surveyId,
        interviewer_id: interviewerId,
        ...filter,
        survey_status: statuses.length === 1 ? statuses[0] : statuses,
      },
    });
  }

  getSurveyInterviewers(surveyId: Id) {
    return this.api.getList<Interviewer>(AppConfig.surveys.interviewersEntity, {
      filters: {limit: ALL_ROWS, survey_id: surveyId},
    });
  }

  getContactsForReserving(surveyId: Id, criteria: ReservingCriteria) {
    return this.api.getList<Respondent>(AppConfig.surveys.respondentsEntity, {
      action: 'get_to_reserve',
      filters: {limit: ALL_ROWS, survey_id: surveyId, ...criteria},
    });
  }

  changeRespondentsStatus(change: StatusChange, surveyId: Id, interviewerId: Id, contactIds: Id[]) {
    const fields = {survey_id: surveyId, interviewer_id: interviewerId, contact_ids: contactIds.join(',')};
    return this.api.post(AppConfig.surveys.respondentsEntity, {fields}, change);
  }

  completeSurvey(submission: PollSubmission) {
    return this.api.post(AppConfig.surveys.entity, {fields: submission}, 'sign');
  }
}
