import {Fragment, useState, type ReactNode} from 'react';
import {FlatList, StyleSheet, type FlatListProps} from 'react-native';

import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {ListItemSeparator, type SeparatorKind} from '#/ui-kit/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/ListSpacer';
import {TextRow} from '#/ui-kit/TextRow';

/** A row as the configuration names it. What else it holds is for the function that draws its type. */
export type ConfiguredRow = {type: string; kind?: SeparatorKind; title?: string; [data: string]: unknown};

/** How to draw each type of row. The functions are called while drawing and use no hooks: those belong in a component. */
export type RowTable = Record<string, (row: ConfiguredRow) => ReactNode>;

/**
 * What a table gives for a row that is still being read. The rows below wait for it: they would move away just as a finger
 * reaches for them.
 */
export const rowToCome = <></>;

const plainRows: RowTable = {
  spacer: () => <ListSpacer />,
  separator: ({kind}) => <ListItemSeparator kind={kind} />,
  'section-header': ({title = ''}) => <ListSectionHeader title={title} />,
};

const drawRow = (row: ConfiguredRow, table: RowTable) => {
  const {type} = row;
  const owner = [table, plainRows].find((rows) => Object.hasOwn(rows, type));
  // A slip in the configuration costs one row, not the screen.
  return owner ? owner[type](row) : <TextRow>{`Unknown type: "${type}"`}</TextRow>;
};

type Rows = {
  rows: ConfiguredRow[];
  /** Spacers, separators and section headers are there already. */
  table: RowTable;
};

/** The rows alone, for a page that scrolls by itself, such as a filter's. */
export const ConfiguredRows = ({rows, table}: Rows) =>
  rows.map((row, index) => <Fragment key={row.type + index}>{drawRow(row, table)}</Fragment>);

type ConfiguredListProps = Omit<FlatListProps<ConfiguredRow>, 'data' | 'renderItem' | 'keyExtractor'> & Rows;

/** A screen's rows in the order that the configuration gives them, down to the first that is still to come. */
export const ConfiguredList = ({rows, table, ...list}: ConfiguredListProps) => {
  const drawn = rows.map((row) => drawRow(row, table));
  const ready = drawn.includes(rowToCome) ? drawn.indexOf(rowToCome) : rows.length;
  // What was shown stays when something is read anew.
  const [shown, setShown] = useState(ready);
  if (ready > shown) setShown(ready);
  return (
    <FlatList
      // They are few: drawn at once, none comes late.
      initialNumToRender={rows.length}
      ListFooterComponent={shown < rows.length ? <ActivityIndicator style={styles.waiting} /> : null}
      {...list}
      data={rows.slice(0, shown)}
      keyExtractor={({type}, index) => `${type}${index}`}
      renderItem={({index}) => <>{drawn[index]}</>}
    />
  );
};

const styles = StyleSheet.create({waiting: {marginVertical: 24}});
