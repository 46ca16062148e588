import {call, put} from 'typed-redux-saga/macro';

import {rowsOf} from '#/core/api/siteRows';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on} from '#/core/store/moduleSaga';
import {reading} from '#/core/store/reading';
import type {Id} from '#/core/utils/values';
import {questionsIn} from '#/ui-kit/poll/answers';
import {createSigning} from '#/ui-kit/poll/createSigning';
import type {SurveyResultStatus} from '#/ui-kit/poll/types';

import {Actions} from './actions';
import {SurveysApi} from './api';
import {Selectors} from './slice';
import type {FinishedInterview, OpenSurvey} from './types';

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new SurveysApi(dependencies.restApi);
  const complete = createSigning((submission) => api.completeSurvey(submission));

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
    const [signed] = await api.getCompletedSurvey(surveyId, contactId);
    if (!signed) throw new Error('The site has no answers of this respondent');
    return {
      surveyId,
      contactId,
      survey: questionsIn(signed.activity_profile),
      profileData: questionsIn(signed.contact_profile),
      surveyNote: signed.note ?? '',
      surveyResultStatus: signed.result ?? '',
    };
  };

  return createModuleSaga({
    storageKey: 'surveys-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(
        Actions.fetchSurvey,
        reading(({surveyId}) => readSurvey(surveyId), Actions.fetchSurveySuccess),
      ),
      on(
        Actions.fetchCompletedSurvey,
        reading(({surveyId, contactId}) => readInterview(surveyId, contactId), Actions.fetchCompletedSurveySuccess),
      ),
      on(Actions.completeSurvey, function* ({payload}) {
        yield* call(() => complete(payload));
        yield* put(Actions.fetchSurveyRespondents(payload.survey_id));
      }),
    ],
  })(dependencies);
};
