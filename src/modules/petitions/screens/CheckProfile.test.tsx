/*
 * Renders the form with real reducers but no sagas, so no request is answered unless the test does
 * so itself. A recording reducer lets the test find the profile request and make it fail. The test
 * then fills in the form, looks at what would be passed to the petition's page, and finally
 * reports a signature to see the form close.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type UnknownAction} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {topPage, withRoot} from '#/core/navigation/layout';
import {NavigationService} from '#/core/navigation/NavigationService';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {contactsConfig} from '#/modules/contacts/config';
import {reducer as contacts} from '#/modules/contacts/slice';
import {reducer as global} from '#/modules/global/slice';
import {reducer as publicPetitions} from '#/modules/publicPetitions/slice';
import {simulateRequest} from '#/testing/simulateRequest';

import {Actions} from '../actions';
import {reducer as petitions} from '../slice';
import CheckProfile from './CheckProfile';

beforeAll(() => setupConfig({modules: {contacts: contactsConfig}}));

const pageActions = (name: string, is_required: string) => ({field_id: name, name, is_required});

it("without the user's profile, sends only what they have typed, and closes when the petition is signed", async () => {
  let time = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => (time += 1000)); // So that no press counts as a double tap.
  // Nothing is opened; the spy only keeps the name and options of the call.
  const showModal = jest.spyOn(NavigationService, 'showModal').mockResolvedValue();
  const auth = () => ({userId: '7'});
  const actions: UnknownAction[] = [];
  // The comma expression notes the action and returns the unchanged state. That state is null
  // because `combineReducers` does not accept undefined.
  const recorder = (_: null = null, action: UnknownAction) => (actions.push(action), _);
  const store = legacy_createStore(combineReducers({auth, global, contacts, petitions, publicPetitions, recorder}));
  const dispatch = (action: UnknownAction) => act(() => void store.dispatch(action));
  // This contact is in the store before the profile request succeeds, so none of its values may
  // appear in the form or be sent.
  const stored = {contact_id: '7', first_name: 'Former', last_name: 'Name', job_title: 'Baker'};
  dispatch(ContactsActions.fetchContactsSuccess([stored]));
  dispatch(Actions.fetchPetitionsNewListSuccess([{id: 1, title: 'A roof'}]));
  const fields = [pageActions('first_name', '1'), pageActions('last_name', '1'), pageActions('job_title', '0')];
  // The questions are stored with the key of the request that the page will make, otherwise the
  // page would not take them as its own.
  dispatch(Actions.fetchCheckProfileSuccess(fields, Actions.fetchCheckProfile({petitionId: 1}).requestKey));
  // The id `profile` matches the `componentId` below. With `list` beneath it in the stack, leaving
  // the page makes `list` the top one.
  void engine.change((layout) => withRoot(layout, {id: 'root', stacks: [['list', 'profile']], selected: 0}));
  render(
    <SafeAreaInsetsContext.Provider value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <Provider store={store}>
        <CheckProfile componentId="profile" petitionId={1} contactId="7" title="A roof" />
      </Provider>
    </SafeAreaInsetsContext.Provider>,
  );
  // Lets pending effects run, so that the profile request is among the recorded actions.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  const fetching = actions.find(({type}) => type === ContactsActions.fetchUserData.type)!;
  act(() => simulateRequest(store, fetching, 'offline'));
  screen.getByText('Retry');

  fireEvent.click(screen.getByTestId('CheckProfile.start'));
  // Both names are required and empty. The job title is optional, so it adds no third message.
  expect(screen.getAllByText('This field is required')).toHaveLength(2);
  const type = (field: string, value: string) =>
    fireEvent.change(screen.getByTestId(`CheckProfile.${field}`), {target: {value}});
  // The last value equals the stored first name, and must still stay in the field like any other
  // typed text.
  for (const value of ['Forme', 'Former']) type('first_name', value);
  expect(screen.getByTestId('CheckProfile.first_name')).toHaveProperty('value', 'Former');
  // Start trims this to "Ada", while the blank job title below becomes empty and is left out
  // because the profile was never fetched.
  type('first_name', ' Ada ');
  type('last_name', 'Reed');
  type('job_title', ' ');
  fireEvent.click(screen.getByTestId('CheckProfile.start'));
  const [[, options]] = showModal.mock.calls;
  expect(options).toMatchObject({passProps: {checkProfilePass: {first_name: 'Ada', last_name: 'Reed'}}});
  expect(options).not.toHaveProperty('passProps.checkProfilePass.job_title');

  // The ids differ in type from the page's props, "1" against 1 and 7 against "7", and must still
  // be recognised as the same petition.
  dispatch(Actions.submitPetitionSuccess({survey_id: '1', contact_id: 7, values: {}}));
  expect(topPage(engine.getLayout())).toBe('list');
});
