import {Children, Fragment, isValidElement, useState, type ReactElement, type ReactNode} from 'react';
import {FlatList, StyleSheet, type FlatListProps} from 'react-native';

import {TextRow} from '#/ui-kit/rows/TextRow';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';

import {ListItemSeparator, type SeparatorKind} from './ListItemSeparator';
import {ListSectionHeader} from './ListSectionHeader';
import {ListSpacer} from './ListSpacer';

/** A row as listed in the configuration. Its other fields are for the function that renders its type. */
export type ConfiguredRow = {type: string; kind?: SeparatorKind; title?: string; [data: string]: unknown};

/** A function for each type of row. They are called during rendering and can't use hooks: put those in a component. */
export type RowTable = Record<string, (row: ConfiguredRow) => ReactNode>;

/**
 * Returned for a row whose data is still loading. The rows below it aren't shown until then, as they would otherwise
 * move just when the user is about to press one.
 */
export const pendingRow = <></>;

const plainRows: RowTable = {
  spacer: () => <ListSpacer />,
  separator: ({kind}) => <ListItemSeparator kind={kind} />,
  'section-header': ({title = ''}) => <ListSectionHeader title={title} />,
};

const renderRow = (row: ConfiguredRow, table: RowTable) => {
  const {type} = row;
  const owner = [table, plainRows].find((rows) => Object.hasOwn(rows, type));
  // An unknown type in the configuration affects one row, not the whole screen.
  return owner ? owner[type](row) : <TextRow>{`Unknown type: "${type}"`}</TextRow>;
};

type Rows = {
  rows: ConfiguredRow[];
  /** Spacers, separators and section headers are built in. */
  table: RowTable;
};

/** Only the rows, for a page with its own scroll view, such as a filter. */
export const ConfiguredRows = ({rows, table}: Rows) =>
  rows.map((row, index) => <Fragment key={row.type + index}>{renderRow(row, table)}</Fragment>);

type ConfiguredListProps = Omit<FlatListProps<ReactElement>, 'data' | 'renderItem'> & Rows;

/** A screen's rows in the configured order, down to the first one that is still loading. */
export const ConfiguredList = ({rows, table, ...list}: ConfiguredListProps) => {
  const elements = rows.map((row) => renderRow(row, table));
  const ready = elements.includes(pendingRow) ? elements.indexOf(pendingRow) : rows.length;
  // Rows that were shown before stay while their data is loaded again.
  const [shown, setShown] = useState(ready);
  if (ready > shown) setShown(ready);
  return (
    <FlatList
      // More than most pages have, so that all rows appear at once.
      initialNumToRender={50}
      ListFooterComponent={shown < rows.length ? <ActivityIndicator style={styles.waiting} /> : null}
      {...list}
      // A configured row may stand for thousands, such as an e-mail's recipients. `toArray` makes each of them an item,
      // with a key of its own.
      data={Children.toArray(elements.slice(0, shown)).filter((item) => isValidElement(item))}
      renderItem={({item}) => item}
    />
  );
};

const styles = StyleSheet.create({waiting: {marginVertical: 24}});
