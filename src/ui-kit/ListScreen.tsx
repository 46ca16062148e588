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
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {LongList, type LongListProps} from '#/ui-kit/LongList';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {NothingFound} from '#/ui-kit/NothingFound';
import {RefreshControl} from '#/ui-kit/RefreshControl';
import {RetryRow} from '#/ui-kit/RetryRow';
import {useLatest} from '#/ui-kit/useLatest';
import {useNextPage} from '#/ui-kit/useNextPage';

type ListScreenProps = Pick<LongListProps, 'ids' | 'renderRow' | 'rowHeight' | 'hasLines'> & {
  /** A page of this list is being read. */
  isFetching: boolean;
  isLastPage: boolean;
  /** The last read failed. */
  hasFailed?: boolean;
  /** Reads the first page or the next one. */
  fetchPage: (reset: boolean) => void;
  /** Reads again what is shown, when the connection is back. */
  reread: () => void;
  /** Also when the user comes back from having changed something, for rows that tell of records of other modules. */
  rereadsAfterWrites?: boolean;
  /** Stands above the rows and scrolls away with them: the choice of an order, a summary, a chart. */
  top?: ReactNode;
  /** Stands in place of the list when it has no rows. */
  empty: ReactElement;
  /** Opens the filter. Given while one is in force: then it is said that nothing fits, in place of `empty`. */
  onChangeCriteria?: () => void;
  /** Kept free below the last row, where something may lie above the list. */
  roomBelow?: number;
  /** What the user chose to see, filter and order: with another choice the list begins at its top. */
  choice?: string;
  /** What is held was read with another choice than is in force now: the list begins anew as soon as it is seen. */
  isOutdated?: boolean;
  testID?: string;
};

/** So many rows can be seen at once: what is said above them needn't be said below as well. */
const SCREENFUL = 8;

/**
 * The frame of a screen that shows a long list: pull to refresh, next page at the end, the state of the network, and
 * what to say when there is nothing to show. A module adds the row and the texts. A covered page asks for nothing.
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
  reread,
  rereadsAfterWrites = false,
  top,
  empty,
  onChangeCriteria,
  roomBelow = 0,
  choice,
  isOutdated = false,
  testID,
}: ListScreenProps) => {
  const isVisible = useScreenVisible();
  // The page stands first. Its rows are drawn in pieces then, between which the app stays awake.
  const isListDue = useDeferredValue(true, false);
  const [running, setRunning] = useState<'refresh' | 'nextPage' | null>(null);
  if (running && !isFetching) setRunning(null);
  // Whether it was the next page that was read last: it fails at the end of the rows, everything else above them.
  const [isAtEnd, setIsAtEnd] = useState(false);
  const isAtEndNow = isFetching ? running === 'nextPage' : isAtEnd && hasFailed;
  if (isAtEnd !== isAtEndNow) setIsAtEnd(isAtEndNow);
  // The page around it asks for the list when it is first seen, unless the page before has read it. Until then nobody
  // knows that there are no rows.
  const [isKnown, setIsKnown] = useState(false);
  useFirstAppear(() => void setTimeout(() => setIsKnown(true)));

  const rereadRows = () => {
    if (ids.length) reread();
    else fetchPage(true);
  };
  useAfterWrites(() => {
    if (rereadsAfterWrites) rereadRows();
  });

  const wasSeen = useRef(false);
  const beginAnew = useEffectEvent(() => {
    // Who chooses on this page or in its filter asks for the rows as well.
    if (!isFetching) fetchPage(true);
  });
  useEffect(() => {
    // When the page opens it reads the list by itself.
    if (isVisible && isOutdated && wasSeen.current) beginAnew();
    wasSeen.current ||= isVisible;
  }, [isVisible, isOutdated]);

  const list = useRef<FlatList<string>>(null);
  const hasScrolled = useRef(false);
  const shownChoice = useRef(choice);
  useEffect(() => {
    // A covered list can't be scrolled: its filter is chosen on a page above it.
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
        // Each page that is read would else push the rows away from the finger.
        absolutePosition="progress"
        onConnectionAvailable={rereadRows}
      />
      {/* What stands above the rows stays as it is while those of another filter are read. */}
      {isListDue && (ids.length > 0 || (isOutdated && top)) ? (
        <>
          {/* The rows may be old, or in another order: nobody must take them for what was asked for. */}
          {hasFailed && !isAtEnd && ids.length > 0 && (
            <RetryRow onPress={fetchFirst} testID="ListScreen.refreshButton" />
          )}
          <EndContext.Provider
            value={{
              isRunning: running === 'nextPage',
              hasFailed: hasFailed && !isLastPage && (isAtEnd || ids.length > SCREENFUL),
              onRetryPress: isAtEnd ? fetchNext : fetchFirst,
            }}
          >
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
        </>
      ) : (
        withoutRows()
      )}
    </Container>
  );
};

/** Handed past the list, whose rows needn't hear of it. */
const EndContext = createContext({isRunning: false, hasFailed: false, onRetryPress: () => {}});

/** At the end of the rows: more are coming, or didn't come. */
const End = () => {
  const {isRunning, hasFailed, onRetryPress} = useContext(EndContext);
  if (isRunning) return <ActivityIndicator size={24} style={styles.indicator} />;
  return hasFailed ? <RetryRow onPress={onRetryPress} testID="ListScreen.retryButton" /> : null;
};

const styles = StyleSheet.create({
  indicator: {marginVertical: 16},
  waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
