import {act, fireEvent, screen} from '@testing-library/react';

import {confirmClosing} from '#/core/navigation/unsavedInput';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {openTestPage} from '#/testing/openTestPage';

import EditRespondentData from './EditRespondentData';

jest.useFakeTimers();

it('asks before a tapped message discards corrections', async () => {
  const ask = jest.spyOn(AlertUtils, 'alertQuestionAsync').mockResolvedValue(false);
  const fields = [{field_id: 'email', name: 'email', title: 'Email', html_type: 'Text'}];
  openTestPage({}, (id) => <EditRespondentData componentId={id} fields={fields} filledData={{}} onSave={() => {}} />);
  expect(await confirmClosing()).toBe(true);
  fireEvent.change(screen.getByTestId('QuestionControl.email'), {target: {value: 'ann@river.example'}});
  expect(await act(() => confirmClosing())).toBe(false);
  expect(ask).toHaveBeenCalledTimes(1);
});

it("leaves out fields that can't be entered here", () => {
  const fields = [
    {field_id: '1', name: 'image_URL', title: 'Photo', html_type: 'File'},
    {field_id: '2', name: 'custom_1', title: 'Team', html_type: 'Select', options: []},
    {field_id: '3', name: 'custom_2', title: 'Boat', html_type: 'Radio', options: [{value: '1', label: 'Sails'}]},
  ];
  openTestPage({}, (id) => <EditRespondentData componentId={id} fields={fields} filledData={{}} onSave={() => {}} />);
  screen.getByText('Boat');
  expect(screen.queryByText(/Photo|Team/)).toBeNull();
});
