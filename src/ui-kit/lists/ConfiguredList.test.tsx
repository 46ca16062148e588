import {render} from '@testing-library/react';
import {Text} from 'react-native';

import {ConfiguredList, pendingRow} from './ConfiguredList';

it('renders rows by their type, and names an unknown type', () => {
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
  expect(container.textContent).toBe('YOUAnnUnknown type: "toString"Bo');
});

it('hides the rows below one that is still loading, but none that was already shown', () => {
  const rows = ['name', 'phone', 'delete'].map((type) => ({type}));
  const list = (phone?: string) => (
    <ConfiguredList
      rows={rows}
      table={{
        name: () => <Text>Ann</Text>,
        phone: () => (phone ? <Text>{phone}</Text> : pendingRow),
        delete: () => <Text>Delete</Text>,
      }}
    />
  );
  const {container, rerender, queryByRole} = render(list());
  expect(container.textContent).toBe('Ann');
  expect(queryByRole('progressbar')).toBeTruthy();
  rerender(list('555'));
  expect(container.textContent).toBe('Ann555Delete');
  expect(queryByRole('progressbar')).toBeNull();
  rerender(list());
  expect(container.textContent).toBe('AnnDelete');
});

it('renders only the beginning of a part with thousands of rows', () => {
  const people = Array.from({length: 1000}, (_, i) => <Text key={i}>Person</Text>);
  const {getAllByText} = render(<ConfiguredList rows={[{type: 'people'}]} table={{people: () => people}} />);
  expect(getAllByText('Person').length).toBeLessThan(100);
});
