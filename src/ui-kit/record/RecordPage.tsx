import type {ReactNode} from 'react';

import {t} from '#/core/i18n/t';
import {Container} from '#/ui-kit/Container';
import {ConfiguredList, type ConfiguredRow, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {RefreshControl} from '#/ui-kit/lists/RefreshControl';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';

import type {RecordState} from './useRecord';

type RecordPageProps<Item> = {
  page: RecordState<Item>;
  /** The configured rows, and how to render each type. `table` is called once there is a record. */
  rows: ConfiguredRow[];
  table: (record: Item) => RowTable;
  /** Shown if the record couldn't be loaded and isn't in the store. */
  failureTitle?: string;
  failureText?: string;
  /** The picture shown with these texts. */
  failureSvg?: string;
  /** Shown below these texts. */
  failureExtra?: ReactNode;
  /** Whether the user may not see the record. */
  isRefused?: boolean;
  /** Whether other data of the page is being fetched (`isFetchingMore`) or written (`isBusy`). */
  isFetchingMore?: boolean;
  isBusy?: boolean;
  testID: string;
  /** Test id of the page while there is no record to show. Default: `testID`. */
  failureTestID?: string;
  /** Test id of the page while the record is loaded for the first time. */
  waitingTestID?: string;
  /** The page's sheets. */
  children?: ReactNode;
};

/** Renders a record of `useRecord`: a spinner, a failure, or the rows in the configured order. */
export const RecordPage = <Item,>(props: RecordPageProps<Item>) => {
  const {page, rows, table, failureTitle, failureText, failureSvg = 'error', failureExtra} = props;
  const {isRefused, isFetchingMore, isBusy, testID, failureTestID = testID, children} = props;
  const {record, isFetching, hasFailed, isRefreshing, isRemoving, refetch, refresh} = page;

  if ((record === undefined || isRefused) && isFetching) {
    return (
      <Container testID={props.waitingTestID ?? `${testID}.waiting`} centerVertical>
        <ActivityIndicator />
      </Container>
    );
  }
  return (
    <Container testID={record === undefined ? failureTestID : testID} safeArea>
      <NetworkActivityBar
        active={(isFetching || isFetchingMore) && !isRefreshing}
        absolutePosition="progress"
        onConnectionAvailable={refetch}
      />
      {isRefused && (
        <EmptyScreenState svg="noPermission" type="noPermission" subtitle={t('emptyStates.noPermissionSubsitle')} />
      )}
      {!isRefused && record === undefined && (
        <>
          <EmptyScreenState svg={failureSvg} title={failureTitle} subtitle={failureText} onRetryPress={refetch} />
          {failureExtra}
        </>
      )}
      {!isRefused && record !== undefined && (
        <>
          <ConfiguredList
            rows={rows}
            table={table(record)}
            refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          />
          {/* Shown when the data may be outdated or incomplete. At the bottom, it doesn't move anything. */}
          {hasFailed && (
            <>
              <ListItemSeparator kind="long" />
              <RetryRow onPress={refetch} testID="RecordPage.retryButton" />
            </>
          )}
        </>
      )}
      <SubmitOverlay active={isRemoving || isBusy} />
      {children}
    </Container>
  );
};
