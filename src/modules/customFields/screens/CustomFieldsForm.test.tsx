import {combineReducers, legacy_createStore, type UnknownAction} from 'redux';
import {act, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {setupConfig} from '#/core/config/setupConfig';
import {useTopBarPress} from '#/core/navigation/hooks';
import {reducer as global} from '#/modules/global/slice';

import {Actions} from '../actions';
import {reducer as customFields} from '../slice';
import CustomFieldsForm from './CustomFieldsForm';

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
beforeAll(() => setupConfig({modules: {}}));

const groups = (badge: string, motto: string): any => [
  {
    id: '12',
    title: 'Card',
    weight: '1',
    style: 'Inline',
    is_multiple: '0',
    custom_fields: [
      {id: '31', label: 'Badge', html_type: 'Text', data_type: 'String', current_value: badge},
      {id: '34', label: 'Motto', html_type: 'Text', data_type: 'String', current_value: motto},
    ],
  },
];

it('follows the reading that runs when it opens, but for what was changed', () => {
  const actions: any[] = [];
  const store = legacy_createStore(
    combineReducers({
      global,
      customFields,
      auth: () => ({userId: '12'}),
      recorder: (_: null | undefined, action: UnknownAction) => (actions.push(action), null),
    }),
  );
  store.dispatch(Actions.fetchCustomFieldsSuccess(groups('B7', 'Old'), '10', 'Individual'));
  render(
    <SafeAreaInsetsContext.Provider value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <Provider store={store}>
        <CustomFieldsForm componentId="form" isModal id="10" type="Individual" customGroupId="12" title="Card" />
      </Provider>
    </SafeAreaInsetsContext.Provider>,
  );
  fireEvent.change(screen.getByDisplayValue('B7'), {target: {value: 'B8'}});
  act(() => void store.dispatch(Actions.fetchCustomFieldsSuccess(groups('B9', 'New'), '10', 'Individual')));
  expect(screen.queryByDisplayValue('New')).toBeTruthy();
  expect(screen.queryByDisplayValue('B8')).toBeTruthy();
  act(() => jest.mocked(useTopBarPress).mock.lastCall![1]('save'));
  const sent = actions.filter(({type}) => type === 'QUIL/CONTACTS/REQUEST_UPDATE_CONTACT').map(({payload}) => payload);
  expect(sent).toEqual([{contactId: '10', id: '10', contact_type: 'Individual', custom_31: 'B8'}]);
});
