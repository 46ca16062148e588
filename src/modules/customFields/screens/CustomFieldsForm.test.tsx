import {act, fireEvent, screen} from '@testing-library/react';

import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';
import {simulateRequest} from '#/testing/simulateRequest';

import {Actions} from '../actions';
import {reducer as customFields} from '../slice';
import CustomFieldsForm from './CustomFieldsForm';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {}}));

const field = (id: string, current_value: unknown, kind = {}) => ({
  id,
  label: id,
  html_type: 'Text',
  current_value,
  ...kind,
});
const colours = {
  html_type: 'CheckBox',
  available_values: ['Red', 'Green', 'Blue'].map((label) => ({value: label, label})),
};

/** The site's response with the custom fields. */
const response = (badge: string, motto: string, likes: string[]) =>
  Actions.fetchCustomFieldsSuccess(
    [
      {id: '12', title: 'Card', custom_fields: [field('31', badge), field('34', motto), field('35', likes, colours)]},
    ] as any,
    '10',
    'Individual',
  );

it('offers no input for a read-only field, and no default, which it would never send', () => {
  const fields = [
    field('31', 'B7'),
    field('32', 'Fixed', {is_view: '1'}),
    field('33', 'NULL_VALUE', {is_view: '1', default_value: 'Preset'}),
  ];
  const groups = Actions.fetchCustomFieldsSuccess([{id: '12', custom_fields: fields}] as any, '10', 'Individual');
  openTestPage({global, customFields: () => customFields(undefined, groups)}, (id) => (
    <CustomFieldsForm componentId={id} isModal id="10" type="Individual" customGroupId="12" title="Card" />
  ));
  expect(screen.getAllByRole('textbox')).toEqual([screen.getByDisplayValue('B7')]);
  expect(screen.getByText('Fixed')).toBeTruthy();
  expect(screen.queryByText('Preset')).toBeNull();
});

it('shows new values from the site, except in changed fields, and sends only those', () => {
  const {page, pageActions, dispatch} = openTestPage(
    {
      global,
      customFields: (state = customFields(undefined, response('B7', 'Old', ['Red'])), action) =>
        customFields(state, action),
    },
    (id) => <CustomFieldsForm componentId={id} isModal id="10" type="Individual" customGroupId="12" title="Card" />,
  );
  fireEvent.change(screen.getByDisplayValue('B7'), {target: {value: 'B8'}});
  fireEvent.click(screen.getByRole('checkbox', {name: 'Blue'}));
  dispatch(response('B9', 'New', ['Red', 'Green']));
  expect(screen.queryByDisplayValue('New')).toBeTruthy();
  pageActions.length = 0;
  act(() => engine.pressButton(page, 'save'));
  // The fields are fetched again before the save, as somebody else may have ticked boxes meanwhile.
  act(() => simulateRequest({dispatch}, pageActions.splice(0)[0]));
  act(() => jest.runAllTimers());
  const changes = {custom_31: 'B8', custom_35: ['Red', 'Green', 'Blue']};
  const contact = {contactId: '10', id: '10', contact_type: 'Individual'};
  expect(pageActions).toEqual([ContactsActions.requestUpdateContact({...contact, ...changes})]);
});
