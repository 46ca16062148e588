import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {keyedBy} from '#/core/utils/keyedBy';
import {sameId, type Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {
  FinishedInterview,
  Interviewer,
  OpenSurvey,
  ReservingCriteria,
  Respondent,
  RespondentsFilter,
  Survey,
  SurveysFilter,
  SurveyType,
} from './types';

export type SurveysState = {
  surveys: Record<string, Survey>;
  surveysIds: string[];
  surveysTypes: SurveyType[];
  surveysFilter: SurveysFilter;
  fetchSurveysListInProgress: boolean;
  fetchSurveysListFailed: boolean;
  /** The filter with which the surveys were fetched. */
  surveysReadChoice: string;

  openSurvey: OpenSurvey | null;
  /** Kept apart from `openSurvey`, whose unanswered questions are needed for the next respondent. */
  finishedInterview: FinishedInterview | null;

  /** Contact id of the interviewer whose respondents are listed; "0" for all. */
  interviewerId: Id;
  interviewers: Record<string, Interviewer>;
  respondents: Record<string, Respondent>;
  respondentsIds: string[];
  /** The survey, interviewer and filter with which the respondents were fetched. */
  respondentsChoice: string;
  filter: RespondentsFilter;
  fetchSurveyRespondentsInProgress: boolean;
  fetchSurveyRespondentsFailed: boolean;

  /** Contacts that can be reserved. */
  reservingRespondents: Record<string, Respondent>;
  reservingRespondentsIds: string[];
  fetchContactsForReservingInProgress: boolean;
  fetchContactsForReservingFailed: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    surveys: SurveysState;
  }
}

export const initialRespondentsFilter: ReservingCriteria = {
  display_name: '',
  contact_type: '',
  group: [],
  street_address: '',
  city: '',
};
const EMPTY_FILTER: RespondentsFilter = {...initialRespondentsFilter, survey_status: []};
const initialSurveysFilter: SurveysFilter = {title: '', activity_type_id: []};

const NO_CONTACTS_TO_RESERVE = {reservingRespondents: {}, reservingRespondentsIds: []};

const INITIAL_STATE: SurveysState = {
  surveys: {},
  surveysIds: [],
  surveysTypes: [],
  surveysFilter: initialSurveysFilter,
  fetchSurveysListInProgress: false,
  fetchSurveysListFailed: false,
  surveysReadChoice: '',
  openSurvey: null,
  finishedInterview: null,
  interviewerId: '',
  interviewers: {},
  respondents: {},
  respondentsIds: [],
  respondentsChoice: '',
  filter: EMPTY_FILTER,
  fetchSurveyRespondentsInProgress: false,
  fetchSurveyRespondentsFailed: false,
  ...NO_CONTACTS_TO_RESERVE,
  fetchContactsForReservingInProgress: false,
  fetchContactsForReservingFailed: false,
};

/** These lists aren't paged: one response contains all rows. */
const whole = {limit: () => Infinity};
const wholeByContact = {...whole, idField: 'contact_id'};

export const surveysList = listIn(
  'surveys',
  INITIAL_STATE,
  {
    ids: 'surveysIds',
    records: 'surveys',
    isFetching: 'fetchSurveysListInProgress',
    hasFailed: 'fetchSurveysListFailed',
    readChoice: 'surveysReadChoice',
  },
  {...whole, choice: ({surveysFilter}) => ({filter: surveysFilter})},
);
export const respondentsList = listIn(
  'surveys',
  INITIAL_STATE,
  {
    ids: 'respondentsIds',
    records: 'respondents',
    isFetching: 'fetchSurveyRespondentsInProgress',
    hasFailed: 'fetchSurveyRespondentsFailed',
  },
  wholeByContact,
);
export const reservingList = listIn(
  'surveys',
  INITIAL_STATE,
  {
    ids: 'reservingRespondentsIds',
    records: 'reservingRespondents',
    isFetching: 'fetchContactsForReservingInProgress',
    hasFailed: 'fetchContactsForReservingFailed',
  },
  wholeByContact,
);

/** Keeps the respondents while they are fetched again, but clears those of another survey, interviewer or filter. */
const startFetchingRespondents = (state: SurveysState, surveyId: Id) => {
  const respondentsChoice = JSON.stringify([String(surveyId), String(state.interviewerId), state.filter]);
  const isSame = respondentsChoice === state.respondentsChoice;
  return respondentsList.started(isSame ? state : {...state, respondentsChoice, respondents: {}, respondentsIds: []});
};

const withRespondents = (state: SurveysState, contactIds: Id[], change: Partial<Respondent>): SurveysState => {
  const stored = contactIds.filter((id) => id in state.respondents);
  const changed = stored.map((id) => [id, {...state.respondents[id], ...change}]);
  return {...state, respondents: {...state.respondents, ...Object.fromEntries(changed)}};
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    .addCase(Actions.fetchSurveysTypesSuccess, (state, {types}) => ({...state, surveysTypes: types}))
    .addCase(Actions.fetchSurveysList, (state) => surveysList.started(state))
    .addCase(Actions.fetchSurveysListSuccess, (state, {list}) => surveysList.pageFetched(state, list, true))
    .addCase(Actions.fetchSurveysListError, (state) => surveysList.failed(state))
    .addCase(Actions.applySurveyFilter, (state, {filter}) => ({...state, surveysFilter: filter}))
    .addCase(Actions.clearSurveyFilter, (state) => ({...state, surveysFilter: initialSurveysFilter}))
    .addCase(Actions.fetchSurveySuccess, (state, {survey}) => ({...state, openSurvey: survey}))

    .addCase(Actions.fetchSurveyInterviewersSuccess, (state, {interviewers}) => ({
      ...state,
      interviewers: keyedBy(interviewers, 'id'),
    }))
    .addCase(Actions.setInterviewer, (state, {id}) => ({...state, interviewerId: id}))

    .addCase(Actions.fetchSurveyRespondents, (state, {surveyId}) => startFetchingRespondents(state, surveyId))
    .addCase(Actions.fetchSurveyRespondentsSuccess, (state, {respondents}) =>
      respondentsList.pageFetched(state, respondents, true),
    )
    .addCase(Actions.fetchSurveyRespondentsError, (state) => respondentsList.failed(state))
    .addCase(Actions.applyFilter, (state, {filter}) => ({...state, filter}))
    .addCase(Actions.clearFilter, (state) => ({...state, filter: EMPTY_FILTER}))
    // These update the list at once. It is also fetched again afterwards, but that may fail.
    .addCase(Actions.changeStatusSuccess, (state, {status, contactIds}) => {
      if (status === 'gotv') return withRespondents(state, contactIds, {survey_status: 'GOTV'});
      if (status === 'reserve') return state;
      const released = new Set(contactIds.map(String));
      return {...state, respondentsIds: state.respondentsIds.filter((id) => !released.has(id))};
    })
    .addCase(Actions.completeSurveySuccess, (state, {payload: {contact_id, result}}) => {
      const ending = state.openSurvey?.surveyResultStatuses.find(({name}) => name === result);
      return withRespondents(state, [contact_id ?? ''], {survey_status: 'Interviewed', result: ending?.label ?? ''});
    })

    .addCase(Actions.fetchContactsForReserving, (state) => reservingList.started(state))
    .addCase(Actions.fetchContactsForReservingSuccess, (state, {respondents}) =>
      reservingList.pageFetched(state, respondents, true),
    )
    .addCase(Actions.fetchContactsForReservingError, (state) => reservingList.failed(state))
    .addCase(Actions.finishReserving, (state) => ({...state, ...NO_CONTACTS_TO_RESERVE}))

    .addCase(Actions.fetchCompletedSurveySuccess, (state, {interview}) => ({...state, finishedInterview: interview})),
);

export const Selectors = {
  rehydration: ({surveys}: RootState): SurveysState =>
    [surveysList, respondentsList, reservingList].reduce((state, list) => list.forStorage(state), surveys),
  state: ({surveys}: RootState) => surveys,
  /** Whether the user has opened another survey since, so that the stored respondents belong to that one. */
  hasLeft:
    (surveyId: Id) =>
    ({surveys: {respondentsChoice}}: RootState): boolean =>
      respondentsChoice !== '' && JSON.parse(respondentsChoice)[0] !== String(surveyId),
  survey:
    (surveyId: Id) =>
    ({surveys: {openSurvey}}: RootState): OpenSurvey | undefined =>
      openSurvey && sameId(openSurvey.surveyId, surveyId) ? openSurvey : undefined,
  interview:
    (surveyId: Id, contactId: Id) =>
    ({surveys: {finishedInterview: stored}}: RootState): FinishedInterview | undefined =>
      stored && sameId(stored.surveyId, surveyId) && sameId(stored.contactId, contactId) ? stored : undefined,
  /** The label of a survey's type. */
  typeLabel:
    (typeId?: Id) =>
    ({surveys: {surveysTypes}}: RootState): string =>
      surveysTypes.find(({value}) => sameId(value, typeId))?.label ?? '',
  surveyRespondent:
    (contactId: Id) =>
    ({surveys}: RootState): Respondent | undefined =>
      surveys.respondents[contactId],
  reservingRespondent:
    (contactId: Id) =>
    ({surveys}: RootState): Respondent | undefined =>
      surveys.reservingRespondents[contactId],
};
