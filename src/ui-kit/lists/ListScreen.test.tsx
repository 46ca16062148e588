import {act, render, screen} from '@testing-library/react';
import {useEffect, useState, type ComponentProps} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import {sampleStore} from '#/testing/sampleStore';

import {ListScreen} from './ListScreen';

jest.useFakeTimers();

const Page = ({isFetchedBefore}: {isFetchedBefore: boolean}) => {
  const [isFetching, setIsFetching] = useState(false);
  useFirstAppear(() => setIsFetching(!isFetchedBefore));
  return (
    <ListScreen
      ids={[]}
      renderRow={() => <Text>Somebody</Text>}
      isFetching={isFetching}
      isLastPage
      fetchPage={() => {}}
      refetch={() => {}}
      empty={<Text>Nobody</Text>}
    />
  );
};

it.each([
  ['is shown if the list was fetched before the page opened', true, true],
  ["isn't shown before the list is fetched", false, false],
])('the text for an empty list %s', (_, isFetchedBefore, expected) => {
  render(
    <Provider store={sampleStore()}>
      <Page isFetchedBefore={isFetchedBefore} />
    </Provider>,
  );
  const isEmptyShown = () => screen.queryByText('Nobody') !== null;
  let wasEmptyShown = isEmptyShown();
  while (jest.getTimerCount()) {
    act(() => void jest.advanceTimersToNextTimer());
    wasEmptyShown ||= isEmptyShown();
  }
  expect(wasEmptyShown).toBe(expected);
});

it('keeps what is above the rows while others are loading, and when that fails', () => {
  const opened = jest.fn();
  const Summary = () => {
    useEffect(() => opened(), []);
    return <Text>Summary</Text>;
  };
  const show = (ids: string[], marks: Partial<ComponentProps<typeof ListScreen>>) => (
    <Provider store={sampleStore()}>
      <ListScreen
        ids={ids}
        renderRow={(id) => <Text>{id}</Text>}
        isFetching={false}
        isLastPage
        fetchPage={() => {}}
        refetch={() => {}}
        empty={<Text>Nobody</Text>}
        top={<Summary />}
        {...marks}
      />
    </Provider>
  );
  const {rerender} = render(show(['Ann'], {}));
  const retry = () => screen.queryByText('Retry');
  const settle = () => act(() => void jest.runOnlyPendingTimers());
  settle();
  rerender(show([], {isOutdated: true, isFetching: true}));
  settle();
  expect(retry()).toBeNull();
  rerender(show([], {isOutdated: true, hasFailed: true}));
  settle();
  expect(retry()).not.toBeNull();
  rerender(show(['Tom'], {}));
  settle();
  expect(screen.queryByText('Tom')).not.toBeNull();
  expect(opened).toHaveBeenCalledTimes(1);
});
