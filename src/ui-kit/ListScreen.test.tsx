import {act, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import {sampleStore} from '#/core/store/sampleStore';

import {ListScreen} from './ListScreen';

jest.useFakeTimers();

const Page = ({isReadBefore}: {isReadBefore: boolean}) => {
  const [isFetching, setIsFetching] = useState(false);
  useFirstAppear(() => setIsFetching(!isReadBefore));
  return (
    <ListScreen
      ids={[]}
      renderRow={() => <Text>Somebody</Text>}
      isFetching={isFetching}
      isLastPage
      fetchPage={() => {}}
      reread={() => {}}
      empty={<Text>Nobody</Text>}
    />
  );
};

it.each([
  ['is known when the page before has read it', true, true],
  ['isn’t said before the page has read it', false, false],
])('that there are no rows %s', (_, isReadBefore, expected) => {
  render(
    <Provider store={sampleStore()}>
      <Page isReadBefore={isReadBefore} />
    </Provider>,
  );
  const isSaid = () => screen.queryByText('Nobody') !== null;
  let wasSaid = isSaid();
  while (jest.getTimerCount()) {
    act(() => void jest.advanceTimersToNextTimer());
    wasSaid ||= isSaid();
  }
  expect(wasSaid).toBe(expected);
});
