import {
  createContext,
  useContext,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import {StyleSheet, View, type FlatList} from 'react-native';

import {useFirstAppear, useScreenVisible} from '#/core/navigation/hooks';
import {useAfterWrites} from '#/core/navigation/useAfterWrites';
import {Container} from '#/ui-kit/Container';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {useLatest} from '#/ui-kit/useLatest';

import {ListItemSeparator} from './ListItemSeparator';
import {LongList, type LongListProps} from './LongList';
import {NothingFound} from './NothingFound';
import {RefreshControl} from './RefreshControl';
import {useNextPage} from './useNextPage';

type ListScreenProps = Pick<LongListProps, 'ids' | 'renderRow' | 'rowHeight' | 'hasLines'> & {
  /** Whether a page of the list is being fetched. */
  isFetching: boolean;
  isLastPage: boolean;
  /** Whether the last request failed. */
  hasFailed?: boolean;
  /** Fetches the first page (`reset`) or the next one. */
  fetchPage: (reset: boolean) => void;
  /** Fetches the shown rows again, after the connection was lost. */
  refetch: () => void;
  /** Whether to call `refetch` also after the app has written to the site, for rows that show data of other modules. */
  refetchesAfterWrites?: boolean;
  /** Shown above the rows and scrolled with them, such as the sort order, a summary or a chart. */
  top?: ReactNode;
  /** Shown in place of the list when it has no rows. */
  empty: ReactElement;
  /** Opens the filter. Only given while one is active: an empty list then says that nothing matches it. */
  onChangeCriteria?: () => void;
  /** Empty space below the last row, for something that covers the end of the list. */
  roomBelow?: number;
  /** Identifies the chosen filter and order. When it changes, the list scrolls back to its top. */
  choice?: string;
  /** Whether the rows were fetched for an earlier choice. They are fetched again once the list is visible. */
  isOutdated?: boolean;
  testID?: string;
};

/**
 * The frame of a screen with a long list: pull to refresh, the next page at the end, the state of the network, and what
 * to show without rows. The module provides the rows and texts. A covered page doesn't fetch anything.
 */
export const ListScreen = ({
  ids,
  renderRow,
  rowHeight,
  hasLines,
  isFetching,
  isLastPage,
  hasFailed = false,
  fetchPage,
  refetch,
  refetchesAfterWrites = false,
  top,
  empty,
  onChangeCriteria,
  roomBelow = 0,
  choice,
  isOutdated = false,
  testID,
}: ListScreenProps) => {
  const isVisible = useScreenVisible();
  // Show the page first. The list follows in a deferred render, which doesn't block the app.
  const isListDue = useDeferredValue(true, false);
  const [running, setRunning] = useState<'refresh' | 'nextPage' | null>(null);
  if (running && !isFetching) setRunning(null);
  // Whether the last request was for the next page. If it has failed, only that is fetched again.
  const [isAtEnd, setIsAtEnd] = useState(false);
  const isAtEndNow = isFetching ? running === 'nextPage' : isAtEnd && hasFailed;
  if (isAtEnd !== isAtEndNow) setIsAtEnd(isAtEndNow);
  // The parent fetches the list when the page first appears, unless it has been fetched before. Until then, having no
  // ids doesn't mean that the list is empty.
  const [isKnown, setIsKnown] = useState(false);
  useFirstAppear(() => void setTimeout(() => setIsKnown(true)));

  const refetchRows = () => {
    if (ids.length) refetch();
    else fetchPage(true);
  };
  useAfterWrites(() => {
    if (refetchesAfterWrites) refetchRows();
  });

  const wasSeen = useRef(false);
  const restart = useEffectEvent(() => {
    // If the choice was made on this page or in its filter, the rows are already being fetched.
    if (!isFetching) fetchPage(true);
  });
  useEffect(() => {
    // When the page opens, the parent fetches the list anyway.
    if (isVisible && isOutdated && wasSeen.current) restart();
    if (isVisible) wasSeen.current = true;
  }, [isVisible, isOutdated]);

  const list = useRef<FlatList<string>>(null);
  const hasScrolled = useRef(false);
  const shownChoice = useRef(choice);
  useEffect(() => {
    // A covered list can't be scrolled, and the filter is chosen on a page above it.
    if (choice === shownChoice.current || !isVisible) return;
    shownChoice.current = choice;
    if (hasScrolled.current) list.current?.scrollToOffset({offset: 0, animated: true});
  }, [choice, isVisible]);

  const fetchFirst = useLatest(() => {
    if (running === 'refresh') return;
    setRunning('refresh');
    fetchPage(true);
  });
  const fetchNext = useLatest(() => {
    setRunning('nextPage');
    fetchPage(false);
  });
  const onEndReached = useLatest(
    useNextPage({
      rowCount: ids.length,
      isDue: isVisible && !isOutdated && !isLastPage && !isFetching && !hasFailed,
      hasFailed: hasFailed && isAtEnd,
      fetchNext,
    }),
  );

  const withoutRows = () => {
    if (!isListDue) return null;
    if (isFetching || (isOutdated && !hasFailed)) {
      return (
        <View style={styles.waiting}>
          <ActivityIndicator />
        </View>
      );
    }
    if (!isKnown) return null;
    if (hasFailed) return <EmptyScreenState svg="error" onRetryPress={() => fetchPage(true)} />;
    return onChangeCriteria ? <NothingFound onChangeCriteria={onChangeCriteria} /> : empty;
  };

  return (
    <Container safeArea testID={testID}>
      <NetworkActivityBar
        active={isFetching && ids.length > 0}
        // Otherwise, the rows would move down under the user's finger with every request.
        absolutePosition="progress"
        onConnectionAvailable={refetchRows}
      />
      {/* `top` stays mounted while the rows for another filter are fetched. */}
      {isListDue && (ids.length > 0 || (isOutdated && top)) ? (
        <>
          <EndContext.Provider value={running === 'nextPage'}>
            <LongList
              ref={list}
              ids={ids}
              renderRow={renderRow}
              rowHeight={rowHeight}
              hasLines={hasLines}
              top={top}
              refreshControl={<RefreshControl refreshing={running === 'refresh'} onRefresh={fetchFirst} />}
              onScroll={({nativeEvent}) => {
                if (nativeEvent.contentOffset.y > 0) hasScrolled.current = true;
              }}
              onEndReached={onEndReached}
              ListEmptyComponent={ids.length ? undefined : withoutRows()}
              ListFooterComponent={End}
              contentContainerStyle={{flexGrow: 1, paddingBottom: roomBelow}}
            />
          </EndContext.Provider>
          {/* The rows may be outdated or incomplete. Below them, the button moves none under the user's finger. */}
          {hasFailed && ids.length > 0 && (
            <>
              <ListItemSeparator kind="long" />
              <RetryRow onPress={isAtEnd ? fetchNext : fetchFirst} testID="ListScreen.retryButton" />
            </>
          )}
        </>
      ) : (
        withoutRows()
      )}
    </Container>
  );
};

/** Whether the next page is loading. A context, so that a change doesn't re-render the rows. */
const EndContext = createContext(false);

/** Below the last row: a spinner while the next page is loading. */
const End = () => (useContext(EndContext) ? <ActivityIndicator size={24} style={styles.indicator} /> : null);

const styles = StyleSheet.create({
  indicator: {marginVertical: 16},
  waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
