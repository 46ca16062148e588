import {createContext, useContext, useDeferredValue, useState, type ReactElement, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useFirstAppear} from '#/core/navigation/hooks';
import {Container} from '#/ui-kit/Container';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

import {ListItemSeparator} from './ListItemSeparator';
import {LongList, type LongListProps} from './LongList';
import {NothingFound} from './NothingFound';
import {RefreshControl} from './RefreshControl';
import {useListRequests, type ListRequests} from './useListRequests';
import {useScrollToTop} from './useScrollToTop';

type ListScreenProps = Pick<LongListProps, 'ids' | 'renderRow' | 'rowHeight' | 'hasLines'> &
  ListRequests & {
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
    testID?: string;
  };

/**
 * The frame of a screen with a long list: pull to refresh, the next page at the end, the state of the network, and what
 * to show without rows. The module provides the rows and texts. A covered page doesn't fetch anything.
 */
export const ListScreen = (props: ListScreenProps) => {
  const {ids, renderRow, rowHeight, hasLines, top, empty, onChangeCriteria, roomBelow = 0, choice, testID} = props;
  const {isFetching, hasFailed, fetchPage, isOutdated} = props;
  const {running, refresh, refetchRows, retry, onEndReached} = useListRequests(ids.length, props);
  const scrolling = useScrollToTop(choice);
  // Show the page first. The list follows in a deferred render, which doesn't block the app.
  const isListDue = useDeferredValue(true, false);
  // The parent fetches the list when the page first appears, unless it has been fetched before. Until then, having no
  // ids doesn't mean that the list is empty.
  const [isKnown, setIsKnown] = useState(false);
  useFirstAppear(() => void setTimeout(() => setIsKnown(true)));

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
              {...scrolling}
              ids={ids}
              renderRow={renderRow}
              rowHeight={rowHeight}
              hasLines={hasLines}
              top={top}
              refreshControl={<RefreshControl refreshing={running === 'refresh'} onRefresh={refresh} />}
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
              <RetryRow onPress={retry} testID="ListScreen.retryButton" />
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
