import {act, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {ListScreen} from './ListScreen';

jest.useFakeTimers();

it.each([
  [false, 0],
  [true, 1],
])('says that a list is empty when it was read before (%s)', (isRead, count) => {
  const store = legacy_createStore(() => ({global: {connectionType: 'wifi'}}));
  render(
    <Provider store={store}>
      <ListScreen
        ids={[]}
        renderRow={() => null}
        isFetching={false}
        isRead={isRead}
        isLastPage
        fetchPage={() => {}}
        reread={() => {}}
        empty={<Text>Nobody</Text>}
      />
    </Provider>,
  );
  act(() => jest.runAllTimers());
  expect(screen.queryAllByText('Nobody')).toHaveLength(count);
});
