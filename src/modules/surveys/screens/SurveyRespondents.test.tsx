import {setupConfig} from '#/core/config/setupConfig';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {surveysConfig} from '../config';
import {initialRespondentsFilter, reducer as surveys} from '../slice';
import SurveyRespondents from './SurveyRespondents';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {surveys: surveysConfig}}));

it("removes its filter when it closes, as the survey's page would count only those who match", () => {
  const {pageActions, dispatch, covered, leave} = openTestPage({surveys}, (id) => (
    <SurveyRespondents componentId={id} surveyId="3" />
  ));
  dispatch(Actions.applyFilter({...initialRespondentsFilter, survey_status: ['Reserved']}));
  pageActions.length = 0;
  covered(() => {});
  expect(pageActions).toEqual([]);
  leave();
  expect(pageActions).toEqual([Actions.clearFilter(), Actions.fetchSurveyRespondents('3')]);
});
