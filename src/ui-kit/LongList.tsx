import {useState, type ReactElement, type ReactNode, type Ref} from 'react';
import {FlatList, StyleSheet, View, type FlatListProps} from 'react-native';

import {ListItemSeparator} from '#/ui-kit/ListItemSeparator';

export type LongListProps = Pick<
  FlatListProps<string>,
  | 'refreshControl'
  | 'onScroll'
  | 'onEndReached'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'contentContainerStyle'
  | 'keyboardDismissMode'
  | 'keyboardShouldPersistTaps'
> & {
  /** Ids of the rows, in their order. */
  ids: readonly string[];
  /** Draws a row. Let it read its record by the id itself: then only rows whose record changes are drawn again. */
  renderRow: (id: string) => ReactElement;
  /** Height of a row, where all have the same: scrolling far is quicker when none has to be measured. */
  rowHeight?: number;
  /** False where the rows draw their lines themselves, because some may stay empty. */
  hasLines?: boolean;
  /** Stands above the rows and scrolls away with them. */
  top?: ReactNode;
  ref?: Ref<FlatList<string>>;
};

/** Any number of rows with lines between them: only those near the visible part are drawn. */
export const LongList = ({ids, renderRow, rowHeight, hasLines = true, top, ...props}: LongListProps) => {
  const length = (rowHeight ?? 0) + (hasLines ? SEPARATOR_HEIGHT : 0);
  // Where all rows have the same height none is measured, so their places have to count what stands above them.
  const [topHeight, setTopHeight] = useState(0);
  return (
    <FlatList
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
      // The end is near when a quarter of the visible length is left.
      onEndReachedThreshold={0.25}
      initialNumToRender={10}
      maxToRenderPerBatch={4}
      windowSize={7}
      style={styles.list}
    />
  );
};

const SEPARATOR_HEIGHT = 2;

type RowProps = Pick<LongListProps, 'renderRow'> & {id: string; hasLine: boolean};

/** Stays as it is while the list around it changes. The line is a part of it, so that it stays too. */
const Row = ({id, renderRow, hasLine}: RowProps) => (
  <>
    {renderRow(id)}
    {hasLine && <ListItemSeparator />}
  </>
);

const styles = StyleSheet.create({list: {flex: 1}});
