import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type UnknownAction} from 'redux';

import {QuilApiError} from '#/core/api/RestApi';
import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {withRoot} from '#/core/navigation/layout';
import {RequestActions} from '#/core/store/requestActions';
import {reducer as global} from '#/modules/global/slice';
import {simulateRequest} from '#/testing/simulateRequest';
import type {PollQuestion} from '#/ui-kit/poll/types';

import {Actions} from '../actions';
import {reducer as surveys} from '../slice';
import Survey from './Survey';

beforeAll(() => setupConfig({modules: {}}));

const question = (name: string, fields: Partial<PollQuestion> = {}): PollQuestion => ({
  field_id: name,
  name,
  title: name,
  html_type: 'Text',
  ...fields,
});
const open = {
  surveyId: 3,
  surveyDetails: {},
  survey: [question('custom_1', {default_value: 'Bus'})],
  profileData: [question('first_name')],
  surveyResultStatuses: [{value: '1', label: 'Supports us', name: 'supports'}],
};

const show = (props: object) => {
  const actions: UnknownAction[] = [];
  const store = legacy_createStore(
    combineReducers({global, surveys, recorder: (_: null = null, action: UnknownAction) => (actions.push(action), _)}),
  );
  store.dispatch(Actions.fetchSurveySuccess(open));
  // An attempt to fetch it again has failed.
  store.dispatch(RequestActions.requestFailed({key: Actions.fetchSurvey('3').requestKey, error: 'offline'}));
  store.dispatch(
    Actions.fetchCompletedSurveySuccess({
      surveyId: 3,
      contactId: '12',
      survey: [question('custom_1', {value: 'Tram'})],
      profileData: [],
      surveyNote: 'Ring twice.',
      surveyResultStatus: 'Supports us',
    }),
  );
  actions.length = 0;
  void engine.change((layout) => withRoot(layout, {id: 'root', stacks: [['survey']], selected: 0}));
  const {unmount} = render(
    <SafeAreaInsetsContext.Provider value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <Provider store={store}>
        <Survey componentId="survey" surveyId="3" contactId="12" display_name="Ann Lee" {...props} />
      </Provider>
    </SafeAreaInsetsContext.Provider>,
  );
  return {store, actions, unmount, dispatch: (action: UnknownAction) => act(() => void store.dispatch(action))};
};

it('sends the answers with a note and the personal data', () => {
  const {actions} = show({checkProfilePass: {first_name: 'Ann'}});
  fireEvent.click(screen.getByTestId('Poll.next'));
  fireEvent.change(screen.getByTestId('PollSummary.note'), {target: {value: 'Come back in May.'}});
  fireEvent.click(screen.getByTestId('PollSummary.submit'));
  expect(actions).toEqual([
    Actions.completeSurvey({
      survey_id: '3',
      contact_id: 12,
      values: {custom_1: 'Bus', first_name: 'Ann'},
      note: 'Come back in May.',
      result: '',
    }),
  ]);
});

it('shows a finished interview, and fetches it again unless the previous page has done so', () => {
  const {actions, unmount} = show({completed: true, isFresh: true});
  for (const words of ['Tram', 'Ring twice.', 'Supports us', 'Ann Lee']) screen.getByText(words);
  expect(screen.queryByTestId('PollSummary.submit')).toBeNull();
  expect(actions).toEqual([]);
  unmount();

  const {dispatch, ...second} = show({completed: true});
  expect(second.actions).toEqual([Actions.fetchCompletedSurvey('3', '12')]);
  const answers = {survey: [question('custom_1', {value: 'Bicycle'})], profileData: [], surveyResultStatus: ''};
  dispatch(Actions.fetchCompletedSurveySuccess({surveyId: 3, contactId: 12, surveyNote: 'Moved.', ...answers}));
  for (const words of ['Bicycle', 'Moved.']) screen.getByText(words);
});

it('says that somebody has been interviewed before, and stays open', () => {
  const {store, actions} = show({});
  fireEvent.click(screen.getByTestId('Poll.next'));
  fireEvent.click(screen.getByTestId('PollSummary.submit'));
  act(() => simulateRequest(store, actions[0], new QuilApiError('API_ERROR', 'Signed', 'survey_already_signed')));
  screen.getByText('This user has been interviewed before');
});
