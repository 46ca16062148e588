import {act, fireEvent, screen} from '@testing-library/react';

import {dialogs} from '#/platform/dialogs';
import {openTestPage} from '#/testing/openTestPage';

import {ContactsField} from './ContactsField';

jest.useFakeTimers();

it('lets the user replace a client who was deleted on the site', () => {
  const alert = jest.spyOn(dialogs, 'alert').mockImplementation();
  const onChange = jest.fn();
  openTestPage({contacts: () => ({dataById: {}})}, () => (
    <ContactsField title="Client" ids={['5']} onChange={onChange} isSingle testID="client" />
  ));
  fireEvent.click(screen.getByRole('button', {name: /^Clear/}));
  act(() => alert.mock.calls[0][2]!.find(({style}) => style === 'destructive')!.onPress!());
  expect(onChange).toHaveBeenCalledWith([]);
});
