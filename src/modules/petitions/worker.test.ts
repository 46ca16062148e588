import {GlobalActionTypes} from '#/core/store/globalActions';
import globalModule from '#/modules/global';
import publicPetitions from '#/modules/publicPetitions';
import {Actions as PublicActions} from '#/modules/publicPetitions/actions';
import {Selectors as PublicSelectors} from '#/modules/publicPetitions/slice';
import surveys from '#/modules/surveys';
import {setUpTestSite} from '#/testing/setUpTestSite';

import type {PetitionListKey} from './types';

import petitions, {Actions, Selectors} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

const site = setUpTestSite([globalModule, surveys, petitions, publicPetitions]);

const LIST = 'FernhopSurvey.get_contact_surveys';
const SIGN = 'FernhopSurvey.sign';

const roof = {id: '1', title: 'A roof', is_active: '1'};
const bus = {id: '2', title: 'A bus', is_active: '0'};
const submission = {survey_id: '1', contact_id: 7, values: {first_name: 'Ann', custom_1: 'Yes'}};

test("both lists are fetched in parallel, and a failure of one doesn't affect the other", async () => {
  const {dispatch, until, getState} = await site.startApp();
  const statusOf = (key: PetitionListKey) =>
    getState().global.requestStatus[Actions.fetchPetitionsList({key, contactId: 7}).requestKey];
  const sendNew = site.answerLate(LIST, {values: [roof]});
  site.answer(LIST, 'no JSON', {status: 500});
  dispatch(Actions.refreshPetitionsLists(7));
  await until(() => statusOf('completed') === 'failed');
  sendNew();
  await until(() => statusOf('new') === 'success');
  expect(site.requests.map(({json}) => json)).toEqual([
    {sequential: 1, contact_id: 7, is_signed: 0, activity_type_id: 'Petition', is_active: 1},
    {sequential: 1, contact_id: 7, is_signed: 1, activity_type_id: 'Petition'},
  ]);
  expect(getState().petitions.petitionsNewList).toEqual([roof]);
});

test('a signature whose response was lost counts when the site confirms it', async () => {
  const {dispatch, until, getState} = await site.startApp();
  dispatch(Actions.fetchPetitionsNewListSuccess([roof]));
  const send = async (status: string) => {
    const action = Actions.submitPetition(submission);
    dispatch(action);
    await until(({global}) => global.requestStatus[action.requestKey] === status);
  };
  const isSigned = {is_error: 1, error_message: 'Signed', error_code: 'survey_already_signed'};
  site.answer(SIGN, isSigned);
  await send('failed');
  site.reset();
  site.answer(SIGN, {values: []}, {breaks: 'half'});
  site.answer(SIGN, isSigned);
  await send('failed');
  await send('success');
  expect(getState().petitions).toMatchObject({petitionsNewList: [], petitionsCompletedList: [roof]});
});

test('a petition that was signed before is no longer offered', async () => {
  const {dispatch, until} = await site.startApp();
  dispatch(Actions.fetchPetitionsNewListSuccess([roof]));
  site.answer(SIGN, {is_error: 1, error_message: 'Signed', error_code: 'survey_already_signed'});
  site.answer('FernhopSurvey.get_signed_values', {values: []});
  site.answer(LIST, {values: []});
  site.answer(LIST, {values: [roof]});
  dispatch(Actions.submitPetition(submission));
  await until((state) => Selectors.isSigned(1)(state) && !state.petitions.petitionsNewList.length);
});

test('the phone remembers what a visitor has signed, until the site or the user changes', async () => {
  const {dispatch, until, getState, entries} = await site.startApp();
  site.answer(LIST, {values: [roof, bus]});
  site.answer(SIGN, {values: []});
  dispatch(PublicActions.fetchPetitionsList());
  await until((state) => PublicSelectors.petitionsNewList(state).length);
  expect(PublicSelectors.petitionsNewList(getState())).toEqual([roof]);

  dispatch(PublicActions.submitPetition({...submission, contact_id: null}));
  await until(() => entries.has('public-petition-data'));
  expect(PublicSelectors.petitionsNewList(getState())).toEqual([]);
  expect(PublicSelectors.petitionsCompletedList(getState())).toEqual([roof]);
  expect(PublicSelectors.participantName('1')(getState())).toBe('Ann');

  const reopened = await site.startApp({stored: Object.fromEntries(entries)});
  const question = {field_id: '1', name: 'custom_1'};
  reopened.dispatch(PublicActions.setPetitionSignedData([question, {...question, name: 'new'}], 1));
  expect(reopened.getState().publicPetitions.petition.map(({value}) => value)).toEqual(['Yes', '']);
  reopened.dispatch({type: GlobalActionTypes.RESET});
  await reopened.until(() => !reopened.entries.has('public-petition-data'));
  expect(reopened.getState().publicPetitions.petitionsCompletedList).toEqual([]);
});

test('a visitor who signs two petitions before the site has answered has signed both', async () => {
  const {dispatch, until, getState} = await site.startApp();
  const confirmFirst = site.answerLate(SIGN, {values: []});
  site.answer(SIGN, {values: []});
  dispatch(PublicActions.submitPetition({...submission, contact_id: null}));
  await until(() => site.requests.length);
  dispatch(PublicActions.submitPetition({...submission, contact_id: null, survey_id: '2'}));
  await until(({publicPetitions: {petitionsCompletedList}}) => petitionsCompletedList.length === 1);
  confirmFirst();
  await until(({publicPetitions: {petitionsCompletedList}}) => petitionsCompletedList.length === 2);
  expect(
    getState()
      .publicPetitions.petitionsCompletedList.map(({id}) => id)
      .sort(),
  ).toEqual(['1', '2']);
});

test("a visitor's failed signature doesn't count as that of the next visitor", async () => {
  const {dispatch, until, getState} = await site.startApp();
  site.answer(SIGN, {values: []}, {breaks: 'half'});
  site.answer(SIGN, {is_error: 1, error_message: 'Signed', error_code: 'survey_already_signed'});
  const send = async () => {
    const action = PublicActions.submitPetition({...submission, contact_id: null});
    dispatch(action);
    await until(({global}) => global.requestStatus[action.requestKey] === 'failed');
  };
  await send();
  dispatch({type: GlobalActionTypes.RESET});
  await send();
  expect(getState().publicPetitions.petitionsCompletedList).toEqual([]);
});
