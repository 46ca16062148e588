import {useState, type ReactElement, type ReactNode, type Ref} from 'react';
import {FlatList, StyleSheet, View, type FlatListProps} from 'react-native';

import {ListItemSeparator} from './ListItemSeparator';

export type LongListProps = Pick<
  FlatListProps<string>,
  | 'refreshControl'
  | 'onScroll'
  | 'onEndReached'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'contentContainerStyle'
  | 'keyboardDismissMode'
  | 'maxToRenderPerBatch'
> & {
  /** Ids of the rows, in their order. */
  ids: readonly string[];
  /** Renders a row. It should select its record by id, so that only rows with changed records are re-rendered. */
  renderRow: (id: string) => ReactElement;
  /** Height of a row, if all have the same: scrolling far is faster when rows needn't be measured. */
  rowHeight?: number;
  /** False if the rows draw their own separators, as some of them may be empty. */
  hasLines?: boolean;
  /** Shown above the rows and scrolled with them. */
  top?: ReactNode;
  ref?: Ref<FlatList<string>>;
};

/** A list of any length with lines between its rows. Only the rows near the visible part are rendered. */
export const LongList = ({ids, renderRow, rowHeight, hasLines = true, top, ...props}: LongListProps) => {
  const length = (rowHeight ?? 0) + (hasLines ? SEPARATOR_HEIGHT : 0);
  // With `getItemLayout`, rows aren't measured, so their offsets have to include the height of `top`.
  const [topHeight, setTopHeight] = useState(0);
  return (
    <FlatList
      maxToRenderPerBatch={4}
      {...props}
      data={ids}
      keyExtractor={(id) => id}
      renderItem={({item, index}) => (
        <Row id={item} renderRow={renderRow} hasLine={hasLines && index < ids.length - 1} />
      )}
      getItemLayout={rowHeight ? (_, index) => ({length, offset: topHeight + length * index, index}) : undefined}
      ListHeaderComponent={
        top ? <View onLayout={({nativeEvent}) => setTopHeight(nativeEvent.layout.height)}>{top}</View> : undefined
      }
      // Fetch the next page when less than a quarter of the visible height is left below.
      onEndReachedThreshold={0.25}
      initialNumToRender={10}
      windowSize={7}
      // Otherwise, the first tap on a row would only close the keyboard of a search.
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  );
};

const SEPARATOR_HEIGHT = 2;

type RowProps = Pick<LongListProps, 'renderRow'> & {id: string; hasLine: boolean};

/** Not re-rendered when the list around it changes. This includes the separator. */
const Row = ({id, renderRow, hasLine}: RowProps) => (
  <>
    {renderRow(id)}
    {hasLine && <ListItemSeparator />}
  </>
);

const styles = StyleSheet.create({list: {flex: 1}});
