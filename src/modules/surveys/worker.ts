import type {Action} from 'redux';

import {rowsOf} from '#/core/api/siteRows';
import {call, put, select} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on, onWrite} from '#/core/store/moduleSaga';
import type {Id} from '#/core/utils/values';
import {SharedSagas as GlobalSagas} from '#/modules/global';
import {areAnswered, createSigning, isSignedAlready} from '#/ui-kit/poll/createSigning';
import {questionsIn} from '#/ui-kit/poll/questions';
import type {SurveyResultStatus} from '#/ui-kit/poll/types';

import {Actions} from './actions';
import {SurveysApi} from './api';
import {Selectors, type SurveysState} from './slice';
import type {FinishedInterview, OpenSurvey} from './types';

/** Fetches a list with the current filter and interviewer from the slice. */
const fetchFiltered = <Request, Result>(
  read: (state: SurveysState, request: Request) => Promise<Result>,
  success: (result: Result) => Action,
  failure: () => Action,
) =>
  function* (request: Request) {
    const state = yield* select(Selectors.state);
    yield* fetchAndStore(() => read(state, request), success, failure)(request);
  };

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new SurveysApi(dependencies.restApi);

  const readSurvey = async (surveyId: Id): Promise<OpenSurvey> => {
    const [structure] = (await api.getSurvey(surveyId)).values ?? [];
    if (!structure) throw new Error('The site has no such survey');
    return {
      surveyId,
      surveyDetails: structure,
      survey: questionsIn(structure.profiles?.activity_profile?.fields),
      profileData: questionsIn(structure.profiles?.contact_profile?.fields),
      surveyResultStatuses: rowsOf(structure.result_set) as SurveyResultStatus[],
    };
  };
  const readInterview = async (surveyId: Id, contactId: Id): Promise<FinishedInterview> => {
    // There are no answers if the contact was marked for the vote without an interview.
    const [signed = {}] = await api.getCompletedSurvey(surveyId, contactId);
    return {
      surveyId,
      contactId,
      survey: questionsIn(signed.activity_profile, true),
      profileData: questionsIn(signed.contact_profile, true),
      surveyNote: signed.note ?? '',
      surveyResultStatus: signed.result ?? '',
    };
  };

  const sign = createSigning(
    (submission) => api.completeSurvey(submission),
    async ({survey_id, contact_id, values, note, result = ''}) => {
      const [{survey, surveyNote, surveyResultStatus}, {surveyResultStatuses}] = await Promise.all([
        readInterview(survey_id, contact_id ?? ''),
        readSurvey(survey_id),
      ]);
      const ending = surveyResultStatuses.find(({name}) => name === result)?.label ?? result;
      return areAnswered(survey, values) && surveyNote === note && surveyResultStatus === ending;
    },
  );

  function* changeStatus(change: ReturnType<typeof Actions.changeStatus>) {
    const {status, surveyId, respondentsIds, updateInterviewersList} = change;
    const before = yield* select(Selectors.state);
    const interviewerId = change.interviewerId ?? before.interviewerId;
    // Keeps the contacts' ids out of crash reports.
    yield* GlobalSagas.reportingBriefly(function* () {
      yield* call(() => api.changeRespondentsStatus(status, surveyId, interviewerId, respondentsIds));
    });
    if (yield* select(Selectors.hasLeft(surveyId))) return;
    yield* put(Actions.changeStatusSuccess(status, respondentsIds));
    if (status === 'reserve') {
      // Unless the user has chosen another interviewer, or searched for other contacts, during the request.
      const now = yield* select(Selectors.state);
      if (now.interviewerId === before.interviewerId) yield* put(Actions.setInterviewer(interviewerId));
      if (now.reservingRespondentsIds === before.reservingRespondentsIds) yield* put(Actions.finishReserving());
    }
    if (updateInterviewersList) yield* put(Actions.fetchSurveyInterviewers(surveyId));
  }

  function* completeSurvey({payload}: ReturnType<typeof Actions.completeSurvey>) {
    const {survey_id} = payload;
    try {
      yield* call(() => sign(payload));
    } catch (error) {
      // Another interviewer was first: fetch the list again, so that the respondent's page shows it.
      const isOld = isSignedAlready(error) && !(yield* select(Selectors.hasLeft(survey_id)));
      if (isOld) yield* put(Actions.fetchSurveyRespondents(survey_id));
      throw error;
    }
    if (!(yield* select(Selectors.hasLeft(survey_id)))) yield* put(Actions.completeSurveySuccess(payload));
  }

  return createModuleSaga({
    storageKey: 'surveys-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(
        Actions.fetchSurveysTypes,
        fetchAndStore(() => api.getSurveysTypes(), Actions.fetchSurveysTypesSuccess),
      ),
      on(
        Actions.fetchSurveysList,
        fetchFiltered(
          ({surveysFilter}) => api.getSurveysList(surveysFilter),
          Actions.fetchSurveysListSuccess,
          Actions.fetchSurveysListError,
        ),
      ),
      on(
        Actions.fetchSurvey,
        fetchAndStore(({surveyId}) => readSurvey(surveyId), Actions.fetchSurveySuccess),
      ),
      on(
        Actions.fetchSurveyInterviewers,
        fetchAndStore(({surveyId}) => api.getSurveyInterviewers(surveyId), Actions.fetchSurveyInterviewersSuccess),
      ),
      on(Actions.setInterviewer, function* ({surveyId}) {
        if (surveyId) yield* put(Actions.fetchSurveyRespondents(surveyId));
      }),
      on(
        Actions.fetchSurveyRespondents,
        fetchFiltered(
          ({interviewerId, filter}, {surveyId}) => api.getSurveyRespondents(surveyId, interviewerId, filter),
          Actions.fetchSurveyRespondentsSuccess,
          Actions.fetchSurveyRespondentsError,
        ),
      ),
      onWrite(Actions.changeStatus, changeStatus, ({surveyId, respondentsIds}) => `${surveyId} of ${respondentsIds}`),
      on(
        Actions.fetchContactsForReserving,
        fetchAndStore(
          ({surveyId, criteria}) => api.getContactsForReserving(surveyId, criteria),
          Actions.fetchContactsForReservingSuccess,
          Actions.fetchContactsForReservingError,
        ),
      ),
      on(
        Actions.fetchCompletedSurvey,
        fetchAndStore(
          ({surveyId, contactId}) => readInterview(surveyId, contactId),
          Actions.fetchCompletedSurveySuccess,
        ),
      ),
      onWrite(Actions.completeSurvey, completeSurvey),
    ],
  })(dependencies);
};
