import type {ReactNode} from 'react';

import {t} from '#/core/i18n/t';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {ConfiguredList, type ConfiguredRow, type RowTable} from '#/ui-kit/ConfiguredList';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {ListItemSeparator} from '#/ui-kit/ListItemSeparator';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {RefreshControl} from '#/ui-kit/RefreshControl';
import {RetryRow} from '#/ui-kit/RetryRow';
import {SendingVeil} from '#/ui-kit/SendingVeil';

import type {RecordState} from './useRecord';

type RecordPageProps<Held> = {
  page: RecordState<Held>;
  /** Rows of the configuration, and how each type is drawn. The table is asked for once there is a record. */
  rows: ConfiguredRow[];
  table: (record: Held) => RowTable;
  /** Said when the record couldn't be read and none is held. */
  failureTitle?: string;
  failureText?: string;
  /** Its picture. */
  failureSvg?: string;
  /** Stands below that. */
  failureExtra?: ReactNode;
  /** The user may not see it. */
  isRefused?: boolean;
  /** Something else that the page shows is being read, or written. */
  isReadingMore?: boolean;
  isBusy?: boolean;
  testID: string;
  /** The page's name while there is no record to show; by itself the same. */
  failureTestID?: string;
  /** Its name while the first reading runs. */
  waitingTestID?: string;
  /** Sheets of the page. */
  children?: ReactNode;
};

/** Draws a record of `useRecord`: waiting, failed, or the rows in the order that the configuration gives them. */
export const RecordPage = <Held,>(props: RecordPageProps<Held>) => {
  const {page, rows, table, failureTitle, failureText, failureSvg = 'error', failureExtra} = props;
  const {isRefused, isReadingMore, isBusy, testID, failureTestID = testID, children} = props;
  const {record, isReading, hasFailed, isRefreshing, isRemoving, read, refresh} = page;

  if ((record === undefined || isRefused) && isReading) {
    return (
      <Container testID={props.waitingTestID ?? `${testID}.waiting`} centerVertical>
        <ActivityIndicator />
      </Container>
    );
  }
  return (
    <Container testID={record === undefined ? failureTestID : testID} safeArea>
      <NetworkActivityBar
        active={(isReading || isReadingMore) && !isRefreshing}
        absolutePosition="progress"
        onConnectionAvailable={read}
      />
      {isRefused && (
        <EmptyScreenState svg="noPermission" type="noPermission" subtitle={t('emptyStates.noPermissionSubsitle')} />
      )}
      {!isRefused && record === undefined && (
        <>
          <EmptyScreenState svg={failureSvg} title={failureTitle} subtitle={failureText} onRetryPress={read} />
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
          {/* What stands there may be old, or lack a part. At the bottom it pushes nothing away. */}
          {hasFailed && (
            <>
              <ListItemSeparator kind="long" />
              <RetryRow onPress={read} testID="RecordPage.retryButton" />
            </>
          )}
        </>
      )}
      <SendingVeil active={isRemoving || isBusy} />
      {children}
    </Container>
  );
};
