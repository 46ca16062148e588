import {combineReducers, legacy_createStore, type UnknownAction} from 'redux';
import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ReactElement} from 'react';
import {Provider} from 'react-redux';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {setupConfig} from '#/core/config/setupConfig';
import {useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {reducer as global} from '#/modules/global/slice';
import {dialogs} from '#/platform/dialogs';

import {Actions, ActionTypes} from '../actions';
import {contactsConfig} from '../config';
import {reducer as contacts} from '../slice';
import EditAddressScreen from './EditAddressScreen';
import EditEmailScreen from './EditEmailScreen';
import EditIndividual from './EditIndividual';
import EditOrganization from './EditOrganization';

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

/** A form over the real slices; the test plays the worker. */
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
    press: (buttonId: string) => act(() => jest.mocked(useTopBarPress).mock.lastCall![1](buttonId)),
    type: (testID: string, value: string) => fireEvent.change(screen.getByTestId(testID), {target: {value}}),
    sent: (type: string) => actions.filter((action) => action.type === type),
  };
};

const modal = {componentId: 'form', isModal: true};
const {requestKey: key} = Actions.requestUpdateEmail({contactId: '12', email: ''});
const {requestKey: deletion} = Actions.requestDeleteItemByEntity({contactId: '12', entity: 'Email', id: '3'});
const {requestKey: creation} = Actions.requestUpdateContact({});
const {requestKey: update} = Actions.requestUpdateContact({contactId: '12'});
const begin = GlobalActions.requestInProgress({key});
const fail = GlobalActions.requestFailed({key, error: {kind: 'SERVER_ERROR'}});
const succeed = GlobalActions.requestSuccess({key});

const email = <EditEmailScreen {...modal} contactId="12" emailId="3" email="anna@example.org" emailTypeId="Work" />;

it('acts on the end of its own request only, and tells each failure', () => {
  const {press, type, dispatch, sent} = open(email, [begin, fail]);
  dispatch(begin);
  dispatch(succeed);
  expect([dismissModal, alert].map(({mock}) => mock.calls.length)).toEqual([0, 0]);

  type('contacts.editInfo.email', ' anna@example.net ');
  press('save');
  dispatch(begin);
  press('save');
  expect(sent(ActionTypes.REQUEST_UPDATE_EMAIL).map(({payload}) => payload)).toEqual([
    // Its type may have been changed by somebody else.
    {contactId: '12', emailId: '3', email: 'anna@example.net', formId: 'form'},
  ]);
  dispatch(fail);
  press('save');
  dispatch(begin);
  dispatch(fail);
  expect(alert.mock.calls).toEqual(Array(2).fill(['Error', 'Error updating email. Please try again.']));
  expect(dismissModal).not.toHaveBeenCalled();

  press('save');
  dispatch(begin);
  dispatch(succeed);
  expect(dismissModal).toHaveBeenCalledWith('form');
});

it('stays open when a deletion fails, whatever became of an earlier change', () => {
  const {dispatch} = open(email, [begin, succeed]);
  fireEvent.click(screen.getByTestId('contacts.editInfo.deleteEmail'));
  const [, , buttons] = alert.mock.lastCall!;
  act(() => buttons![1].onPress!());
  dispatch(GlobalActions.requestInProgress({key: deletion}));
  dispatch(GlobalActions.requestFailed({key: deletion, error: {}}));
  expect(alert).toHaveBeenLastCalledWith('Error', 'Error deleting email. Please try again.');
  expect(dismissModal).not.toHaveBeenCalled();
});

it('can be left without a question while it is saved, and a failure is told all the same', () => {
  const {type, press, dispatch, unmount} = open(<EditOrganization {...modal} />);
  type('editOrganizationScreen.organizationName', 'Quay');
  press('save');
  dispatch(GlobalActions.requestInProgress({key: creation}));
  press('cancel');
  expect(alert).not.toHaveBeenCalled();
  expect(dismissModal).toHaveBeenCalledTimes(1);
  unmount();
  dispatch(GlobalActions.requestFailed({key: creation, error: {}}));
  expect(alert).toHaveBeenCalledWith('Error', 'Error creating organization. Please try again.');
});

it('fills in what a late profile tells, except where the user was quicker, and never sends what it doesn’t know', () => {
  const row = {contact_id: '12', contact_type: 'Individual', first_name: 'Anna', last_name: 'Sommer'};
  const {type, press, dispatch, sent} = open(<EditIndividual {...modal} contactId="12" />, [
    Actions.fetchContactsSuccess([row]),
  ]);
  type('edit.userProfile.lastName', 'Winter');
  press('save');
  const [early] = sent(ActionTypes.REQUEST_UPDATE_CONTACT);
  expect(early.payload).toMatchObject({first_name: undefined, last_name: 'Winter', job_title: undefined});
  expect(early.payload.employer_id).toBeUndefined();

  const profile = {...row, id: '12', last_name: 'Summer', job_title: 'Baker', birth_date: '1970-01-01', gender_id: '2'};
  dispatch(GlobalActions.requestInProgress({key: update}));
  dispatch(GlobalActions.requestFailed({key: update, error: {}}));
  const {requestKey: reading} = Actions.fetchOrganizationData('12');
  dispatch(GlobalActions.requestInProgress({key: reading}));
  dispatch(Actions.fetchOrganizationSuccess(profile, []));
  dispatch(GlobalActions.requestSuccess({key: reading}));
  dispatch(Actions.fetchContactGenderSuccess([{id: '8', name: 'Male', label: 'Male', value: '2'}]));
  press('save');
  expect(sent(ActionTypes.REQUEST_UPDATE_CONTACT)[1].payload).toMatchObject({
    last_name: 'Winter',
    job_title: 'Baker',
    birth_date: '1970-01-01 00:00:00',
    employer_id: '',
    gender_id: 'Male',
  });
});

it('shows an address as the site has it now, and until then sends only what was changed', () => {
  const given = {street_address: 'Quay 1', city: 'Bristol'};
  const {type, press, dispatch, sent} = open(
    <EditAddressScreen {...modal} contactId="12" addressId="5" addressTypeId="Home" separatedAddress={given} />,
  );
  type('EditAddressScreen.postalCode', 'BS1 4DJ');
  press('save');
  const {requestKey: saving} = Actions.requestUpdateAddress({contactId: '12'});
  dispatch(GlobalActions.requestInProgress({key: saving}));
  dispatch(GlobalActions.requestFailed({key: saving, error: {}}));

  const {requestKey: reading} = Actions.fetchOrganizationData('12');
  const profile = {id: '12', contact_id: '12', 'api.Address.get': {values: [{id: '5', ...given, city: 'Bath'}]}};
  dispatch(GlobalActions.requestInProgress({key: reading}));
  dispatch(Actions.fetchOrganizationSuccess(profile as any, []));
  dispatch(GlobalActions.requestSuccess({key: reading}));
  press('save');
  expect(sent(ActionTypes.REQUEST_UPDATE_ADDRESS).map(({payload}) => payload)).toEqual([
    {contactId: '12', addressId: '5', formId: 'form', postalCode: 'BS1 4DJ'},
    expect.objectContaining({streetAddress: 'Quay 1', city: 'Bath', postalCode: 'BS1 4DJ', locationType: 'Home'}),
  ]);
});

it('asks again for countries that couldn’t be read, though a province of one of them is known', () => {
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
