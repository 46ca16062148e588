/*
 * Renders the list into a DOM and compares its whole text, which checks the rows and their order
 * at once.
 */
import {render} from '@testing-library/react';
import {Text} from 'react-native';

import {ConfiguredList, rowToCome} from './ConfiguredList';

// Plain objects inherit toString, so this row counts as unknown only while the lookup asks for a
// table's own keys.
it('draws rows by their type and names the one that it does not know', () => {
  const {container} = render(
    <ConfiguredList
      rows={[
        {type: 'section-header', title: 'You'},
        {type: 'name', title: 'Ann'},
        {type: 'toString'},
        {type: 'name', title: 'Bo'},
      ]}
      table={{name: ({title}) => <Text>{title}</Text>}}
    />,
  );
  // The header is drawn by the built-in rows, in capitals, and the row after the unknown one still
  // appears.
  expect(container.textContent).toBe('YOUAnnUnknown type: "toString"Bo');
});

it('keeps back what stands below a row that is still to come, and takes nothing away that was shown', () => {
  const rows = ['name', 'phone', 'delete'].map((type) => ({type}));
  const list = (phone?: string) => (
    <ConfiguredList
      rows={rows}
      table={{
        name: () => <Text>Ann</Text>,
        // The list finds rowToCome by identity, so another empty fragment would pass for a
        // finished row.
        phone: () => (phone ? <Text>{phone}</Text> : rowToCome),
        delete: () => <Text>Delete</Text>,
      }}
    />
  );
  const {container, rerender, queryByRole} = render(list());
  // The waiting row has index 1, so just the one row before it is shown.
  expect(container.textContent).toBe('Ann');
  expect(queryByRole('progressbar')).toBeTruthy();
  rerender(list('555'));
  expect(container.textContent).toBe('Ann555Delete');
  expect(queryByRole('progressbar')).toBeNull();
  // All three rows were shown before and that count doesn't fall, so the last row stays while the
  // phone is empty again.
  rerender(list());
  expect(container.textContent).toBe('AnnDelete');
});
