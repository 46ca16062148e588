import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ReactElement} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type UnknownAction} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {reducer as global} from '#/modules/global/slice';
import {dialogs} from '#/platform/dialogs';
import {simulateRequest} from '#/testing/simulateRequest';

import {Actions, ActionTypes} from '../actions';
import {contactsConfig} from '../config';
import {reducer as contacts} from '../slice';
import EditAddressScreen from './EditAddressScreen';
import EditEmailScreen from './EditEmailScreen';
import EditIndividual from './EditIndividual';

jest.mock('#/core/navigation/NavigationService', () => ({
  NavigationService: {dismissModal: jest.fn(), CANCEL_BUTTON: {}},
}));
jest.mock('#/core/navigation/hooks', () => ({
  useTopBar: jest.fn(),
  useTopBarPress: jest.fn(),
  useHardwareBack: jest.fn(),
  useFirstAppear: (appear: () => void) => jest.requireActual('react').useEffect(() => void appear(), []),
  useScreenVisible: () => true,
}));

const dismissModal = jest.mocked(NavigationService.dismissModal);
const alert = jest.spyOn(dialogs, 'alert').mockImplementation();

beforeAll(() => setupConfig({modules: {contacts: contactsConfig}}));
beforeEach(() => jest.clearAllMocks());

/** Renders a form with real slices but no worker: tests dispatch the worker's actions. */
const open = (form: ReactElement, before: UnknownAction[] = []) => {
  const actions: any[] = [];
  const store = legacy_createStore(
    combineReducers({
      global,
      contacts,
      auth: () => ({userId: '12'}),
      recorder: (_: null | undefined, action: UnknownAction) => {
        actions.push(action);
        return null;
      },
    }),
  );
  before.forEach((action) => store.dispatch(action));
  const {unmount} = render(
    <SafeAreaInsetsContext.Provider value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <Provider store={store}>{form}</Provider>
    </SafeAreaInsetsContext.Provider>,
  );
  return {
    unmount,
    dispatch: (action: UnknownAction) => act(() => void store.dispatch(action)),
    /** Ends the last request of that type. */
    end: (type: string, error?: object) =>
      act(() =>
        simulateRequest(
          store,
          actions.findLast((action) => action.type === type),
          error,
        ),
      ),
    press: (buttonId: string) => act(() => jest.mocked(useTopBarPress).mock.lastCall![1](buttonId)),
    type: (testID: string, value: string) => fireEvent.change(screen.getByTestId(testID), {target: {value}}),
    sent: (type: string) => actions.filter((action) => action.type === type),
  };
};

const modal = {componentId: engine.addPage('form', {isModal: true}, {})};
const refusal = {kind: 'SERVER_ERROR'};

const email = <EditEmailScreen {...modal} contactId="12" emailId="3" email="anna@example.org" emailTypeId="Work" />;

it('reacts only to the end of its own request, and reports each failure', () => {
  const {press, type, dispatch, end, sent} = open(email);
  const {requestKey: key} = Actions.requestUpdateEmail({contactId: '12', email: ''});
  dispatch(GlobalActions.requestInProgress({key}));
  dispatch(GlobalActions.requestSuccess({key}));
  expect([dismissModal, alert].map(({mock}) => mock.calls.length)).toEqual([0, 0]);

  const update = ActionTypes.REQUEST_UPDATE_EMAIL;
  type('contacts.editInfo.email', ' anna@example.net ');
  press('save');
  press('save');
  expect(sent(update).map(({payload}) => payload)).toEqual([
    // Without the unchanged type, which somebody else may have changed.
    {contactId: '12', emailId: '3', email: 'anna@example.net', formId: modal.componentId},
  ]);
  end(update, refusal);
  press('save');
  end(update, refusal);
  expect(alert.mock.calls).toEqual(Array(2).fill(['Error', 'Error updating email. Please try again.']));
  expect(dismissModal).not.toHaveBeenCalled();

  press('save');
  end(update);
  expect(dismissModal).toHaveBeenCalledWith(modal.componentId);
});

it('stays open when a deletion fails', () => {
  const {end} = open(email);
  fireEvent.click(screen.getByTestId('contacts.editInfo.deleteEmail'));
  const [, , buttons] = alert.mock.lastCall!;
  act(() => buttons![1].onPress!());
  end(ActionTypes.REQUEST_DELETE_ITEM_BY_ENTITY, refusal);
  expect(alert).toHaveBeenLastCalledWith('Error', 'Error deleting email. Please try again.');
  expect(dismissModal).not.toHaveBeenCalled();
});

it("doesn't promise to copy a new person to the address book of a browser, which has none", () => {
  open(<EditIndividual {...modal} />);
  expect(screen.getByTestId('contacts.editInfo.phone')).toBeTruthy();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

it('fills in a profile that arrives late, except where the user has typed, and sends only the changes', () => {
  const row = {contact_id: '12', contact_type: 'Individual', first_name: 'Anna', last_name: 'Sommer'};
  const {type, press, dispatch, sent} = open(<EditIndividual {...modal} contactId="12" />, [
    Actions.fetchContactsSuccess([row]),
  ]);
  type('edit.userProfile.lastName', 'Winter');
  dispatch(Actions.fetchOrganizationSuccess({...row, id: '12', last_name: 'Summer', job_title: 'Baker'}, []));
  expect(screen.getByDisplayValue('Winter')).toBeTruthy();
  expect(screen.getByDisplayValue('Baker')).toBeTruthy();
  press('save');
  const [{payload}] = sent(ActionTypes.REQUEST_UPDATE_CONTACT);
  expect(JSON.parse(JSON.stringify(payload))).toEqual({
    contactId: '12',
    id: '12',
    contact_type: 'Individual',
    storeContact: false,
    last_name: 'Winter',
  });
});

it('shows an address as it is on the site now, and sends only the changes', () => {
  const given = {street_address: 'Quay 1', city: 'Bristol'};
  const {type, press, dispatch, sent} = open(
    <EditAddressScreen {...modal} contactId="12" addressId="5" addressTypeId="Home" separatedAddress={given} />,
  );
  type('EditAddressScreen.postalCode', 'BS1 4DJ');
  const profile = {id: '12', contact_id: '12', 'api.Address.get': {values: [{id: '5', ...given, city: 'Bath'}]}};
  dispatch(Actions.fetchOrganizationSuccess(profile as any, []));
  expect(screen.getByDisplayValue('Bath')).toBeTruthy();
  press('save');
  expect(sent(ActionTypes.REQUEST_UPDATE_ADDRESS).map(({payload}) => payload)).toEqual([
    {contactId: '12', addressId: '5', formId: modal.componentId, postalCode: 'BS1 4DJ'},
  ]);
});

it('retries fetching the countries, even if the provinces of one are known', () => {
  const address = <EditAddressScreen {...modal} contactId="12" separatedAddress={{country_id: '1082'}} />;
  const {dispatch, sent} = open(address, [
    GlobalActions.fetchStateProvinceSuccess('1082', [{id: '1', name: 'Hessen'}]),
  ]);
  const {type, requestKey} = GlobalActions.fetchCountriesRequest();
  dispatch(GlobalActions.requestInProgress({key: requestKey}));
  dispatch(GlobalActions.requestFailed({key: requestKey, error: {}}));
  fireEvent.click(screen.getByTestId('retryButton'));
  expect(sent(type)).toHaveLength(2);
});

it('offers the provinces of the new country after somebody else has moved the address', () => {
  const address = <EditAddressScreen {...modal} contactId="12" addressId="5" separatedAddress={{country_id: '1082'}} />;
  const {dispatch, sent} = open(address);
  const moved = {id: '12', contact_id: '12', 'api.Address.get': {values: [{id: '5', country_id: '1205'}]}};
  dispatch(Actions.fetchOrganizationSuccess(moved as any, []));
  const {type} = GlobalActions.fetchStateProvinceRequest('1205');
  expect(sent(type).map(({countryId}) => countryId)).toEqual(['1082', '1205']);
});
