import {GlobalActionTypes} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {sameId, type Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {FinishedInterview, OpenSurvey} from './types';

export type SurveysState = {
  openSurvey: OpenSurvey | null;
  /** Apart from the survey, whose own questions are needed for the next respondent. */
  finishedInterview: FinishedInterview | null;
};

declare module '#/core/store/RootState' {
  interface RootState {
    surveys: SurveysState;
  }
}

const INITIAL_STATE: SurveysState = {openSurvey: null, finishedInterview: null};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(GlobalActionTypes.RESET, () => INITIAL_STATE)
    .addCase(Actions.fetchSurveySuccess, (state, {survey}) => ({...state, openSurvey: survey}))
    .addCase(Actions.fetchCompletedSurveySuccess, (state, {interview}) => ({...state, finishedInterview: interview})),
);

export const Selectors = {
  rehydration: ({surveys}: RootState): SurveysState => surveys,
  survey:
    (surveyId: Id) =>
    ({surveys: {openSurvey}}: RootState): OpenSurvey | undefined =>
      openSurvey && sameId(openSurvey.surveyId, surveyId) ? openSurvey : undefined,
  interview:
    (surveyId: Id, contactId: Id) =>
    ({surveys: {finishedInterview: held}}: RootState): FinishedInterview | undefined =>
      held && sameId(held.surveyId, surveyId) && sameId(held.contactId, contactId) ? held : undefined,
};
