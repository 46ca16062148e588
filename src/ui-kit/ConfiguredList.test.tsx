import {render} from '@testing-library/react';
import {Text} from 'react-native';

import {ConfiguredList} from './ConfiguredList';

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
  expect(container.textContent).toBe('YOUAnnUnknown type: "toString"Bo');
});
