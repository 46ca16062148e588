import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {Actions} from './actions';
import {initialRespondentsFilter} from './slice';
import type {Respondent} from './types';

import surveys from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

const site = setUpTestSite([globalModule, surveys]);

const respondent = (contact_id: string): Respondent => ({
  contact_id,
  display_name: `No. ${contact_id}`,
  survey_status: 'Reserved',
});

const start = async () => {
  const app = await site.startApp();
  const isFetched = () => app.until(({surveys: {fetchSurveyRespondentsInProgress: isFetching}}) => !isFetching);
  site.answer('FernhopSurveyRespondent.get', {values: [respondent('5'), respondent('6')]});
  app.dispatch(Actions.setInterviewer('1', '9'));
  await isFetched();
  // From now on requests fail, unless a test prepares a response for them.
  site.reset();
  return {...app, isFetched, stored: () => app.getState().surveys};
};

it('keeps the respondents during a refresh, but not those of another interviewer or filter', async () => {
  const {dispatch, stored, isFetched} = await start();
  dispatch(Actions.fetchSurveyRespondents('9'));
  await isFetched();
  expect(stored()).toMatchObject({respondentsIds: ['5', '6'], fetchSurveyRespondentsFailed: true});

  dispatch(Actions.applyFilter({...initialRespondentsFilter, city: 'Leeds', survey_status: []}));
  dispatch(Actions.fetchSurveyRespondents('9'));
  expect(stored().respondentsIds).toEqual([]);
  await isFetched();
  // The filter is kept for the next try.
  expect(stored().filter.city).toBe('Leeds');
});

it('keeps the contacts to reserve while they are fetched again after a refusal', async () => {
  const {dispatch, stored} = await start();
  dispatch(Actions.fetchContactsForReservingSuccess([respondent('7')]));
  dispatch(Actions.fetchContactsForReserving('9', initialRespondentsFilter));
  expect(stored().reservingRespondentsIds).toEqual(['7']);
});

it('shows the interviewer for whom contacts were reserved', async () => {
  const {dispatch, until} = await start();
  site.answer('FernhopSurveyRespondent.reserve', {is_error: 0});
  dispatch(Actions.changeStatus({status: 'reserve', surveyId: '9', respondentsIds: ['7'], interviewerId: '2'}));
  await until(({surveys: {interviewerId}}) => interviewerId === '2');
  expect(site.requests.at(-1)?.json).toEqual({survey_id: '9', interviewer_id: '2', contact_ids: '7'});
});

it('leaves what the user has opened since sending a reservation as it is', async () => {
  const {dispatch, until, isFetched, stored} = await start();
  const confirm = site.answerLate('FernhopSurveyRespondent.reserve', {is_error: 0});
  site.answer('FernhopSurveyRespondent.get', {values: [respondent('8')]});
  site.answer('FernhopSurveyRespondent.get_to_reserve', {values: [respondent('10'), respondent('11')]});
  const reserve = Actions.changeStatus({status: 'reserve', surveyId: '9', respondentsIds: ['7'], interviewerId: '2'});
  dispatch(Actions.fetchContactsForReservingSuccess([respondent('7')]));
  dispatch(reserve);
  dispatch(Actions.setInterviewer('3', '9'));
  dispatch(Actions.fetchContactsForReserving('9', initialRespondentsFilter));
  await until(() => site.requestsOf('FernhopSurveyRespondent.get_to_reserve').length);
  confirm();
  await until(({global}) => global.requestStatus[reserve.requestKey] === 'success');
  await isFetched();
  await until(({surveys: {fetchContactsForReservingInProgress: isFetching}}) => !isFetching);
  expect(stored()).toMatchObject({interviewerId: '3', reservingRespondentsIds: ['10', '11']});
});

it('refreshes the list when somebody has been interviewed before', async () => {
  const {dispatch, until} = await start();
  site.answer('FernhopSurvey.sign', {is_error: 1, error_message: 'Signed', error_code: 'survey_already_signed'});
  site.answer('FernhopSurveyRespondent.get', {values: [{...respondent('6'), survey_status: 'Interviewed'}]});
  dispatch(Actions.completeSurvey({survey_id: '9', contact_id: 6, values: {}, note: '', result: ''}));
  await until(({surveys: {respondents}}) => respondents['6'].survey_status === 'Interviewed');
});

it('updates released and interviewed respondents before the list is fetched again', async () => {
  const {dispatch, until} = await start();
  site.answer('FernhopSurveyRespondent.release', {is_error: 0});
  dispatch(Actions.changeStatus({status: 'release', surveyId: '9', respondentsIds: ['5']}));
  await until(({surveys: {respondentsIds}}) => respondentsIds.join() === '6');

  site.answer('FernhopSurvey.sign', {is_error: 0});
  dispatch(Actions.completeSurvey({survey_id: '9', contact_id: 6, values: {}, note: '', result: ''}));
  await until(({surveys: {respondents}}) => respondents['6'].survey_status === 'Interviewed');
});

it('accepts "already interviewed" as success only if the phone has sent the same interview twice', async () => {
  const {dispatch, until} = await start();
  const question = {field_id: '1', name: 'custom_1', html_type: 'CheckBox'};
  site.answer('FernhopSurvey.sign', {is_error: 1, error_message: 'Signed', error_code: 'survey_already_signed'});
  site.answer('FernhopSurvey.get_structure', {values: [{result_set: [{value: '1', name: 'yes', label: 'Is for it'}]}]});
  site.answer('FernhopSurvey.get_signed_values', {
    values: [{activity_profile: {1: {...question, value: ['2', '1']}}, note: 'Ring twice', result: 'Is for it'}],
  });
  const sent = {survey_id: '9', contact_id: 6, values: {custom_1: ['1', '2']}, note: 'Ring twice', result: 'yes'};
  const complete = async (changes: object, status: string) => {
    const action = Actions.completeSurvey({...sent, ...changes});
    dispatch(action);
    await until(({global}) => global.requestStatus[action.requestKey] === status);
  };
  await complete({values: {custom_1: ['1']}}, 'failed');
  await complete({result: ''}, 'failed');
  await complete({}, 'success');
});

it("ignores a late response about the previous survey's respondents", async () => {
  const {dispatch, until, isFetched, stored} = await start();
  const confirm = site.answerLate('FernhopSurveyRespondent.release', {is_error: 0});
  site.answer('FernhopSurveyRespondent.get', {values: [respondent('5'), respondent('8')]});
  const release = Actions.changeStatus({status: 'release', surveyId: '9', respondentsIds: ['5']});
  dispatch(release);
  dispatch(Actions.fetchSurveyRespondents('10'));
  await isFetched();
  confirm();
  await until(({global}) => global.requestStatus[release.requestKey] === 'success');
  expect(stored().respondentsIds).toEqual(['5', '8']);
  expect(site.requests.filter(({call}) => call === 'FernhopSurveyRespondent.get')).toHaveLength(1);
});
