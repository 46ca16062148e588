import {act, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type UnknownAction} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {withModal, withoutModal, withRoot} from '#/core/navigation/layout';
import {reducer as contacts} from '#/modules/contacts/slice';
import {reducer as global} from '#/modules/global/slice';

import {Actions} from '../actions';
import {surveysConfig} from '../config';
import {reducer as surveys} from '../slice';
import SurveyRespondent from './SurveyRespondent';

beforeAll(() => setupConfig({modules: {surveys: surveysConfig}}));

it('recognises a finished interview whose form was closed early, and keeps the known data without the list', () => {
  const auth = () => ({userId: '7'});
  const store = legacy_createStore(combineReducers({auth, global, surveys, contacts}));
  const dispatch = (action: UnknownAction) => act(() => void store.dispatch(action));
  const profileData = [{field_id: '7', name: 'street_address', html_type: 'Text'}];
  const survey = {surveyId: 3, surveyDetails: {}, survey: [], profileData, surveyResultStatuses: []};
  dispatch(Actions.fetchSurveySuccess(survey));
  dispatch(Actions.fetchSurveyRespondents(3));
  const ann = {
    contact_id: 12,
    display_name: 'Ann Lee',
    street_address: '5 Mill Lane',
    survey_status: 'Reserved' as const,
  };
  dispatch(Actions.fetchSurveyRespondentsSuccess([ann]));
  void engine.change((layout) => withRoot(layout, {id: 'root', stacks: [['respondent']], selected: 0}));
  render(
    <SafeAreaInsetsContext.Provider value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <Provider store={store}>
        <SurveyRespondent componentId="respondent" surveyId={3} contactId={12} />
      </Provider>
    </SafeAreaInsetsContext.Provider>,
  );

  // The page doesn't change below the interview, as both may close together.
  const form = {id: 'form', stacks: [['form']], selected: 0};
  act(() => void engine.change((layout) => withModal(layout, form)));
  dispatch(Actions.completeSurveySuccess({survey_id: 3, contact_id: 12, values: {}}));
  screen.getByText('Start Interview');
  act(() => void engine.change((layout) => withoutModal(layout, 'form')));
  dispatch(Actions.setInterviewer('9'));
  dispatch(Actions.fetchSurveyRespondents(3));
  dispatch(Actions.fetchCompletedSurveySuccess({...survey, contactId: 12, surveyNote: '', surveyResultStatus: ''}));
  screen.getByText('View Summary');
  screen.getByText('Ann Lee');
  // The interview was sent without the unchanged address.
  screen.getByText('5 Mill Lane');
});
