import type {ReactNode} from 'react';
import {View} from 'react-native';

import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {RetryRow} from '#/ui-kit/rows/RetryRow';

import {NetworkActivityBar} from './NetworkActivityBar';

/** The state of a request for data that a page needs, as returned by `useChoices` and `useFormRecord`. */
export type FetchState = {isFetching: boolean; hasFailed: boolean; refetch: () => void};

type FetchStatusProps = {
  requests: FetchState[];
  /** Space to leave below the retry row, if it is at the edge of the screen. */
  bottomInset?: number;
  /** The scroll view of the page. */
  children: ReactNode;
};

/**
 * Shows the state of the requests that a form or filter depends on: a progress bar while one is running, a retry row if
 * one has failed. Failed requests are repeated automatically when the connection is back.
 */
export const FetchStatus = ({requests, bottomInset = 0, children}: FetchStatusProps) => {
  const failed = requests.filter(({hasFailed}) => hasFailed);
  const retry = () => failed.forEach(({refetch}) => refetch());
  return (
    <>
      <NetworkActivityBar
        active={requests.some(({isFetching}) => isFetching)}
        absolutePosition="progress"
        onConnectionAvailable={retry}
      />
      {children}
      {/* Below the content, the button moves no field under the user's finger. */}
      {failed.length > 0 && (
        <View style={{paddingBottom: bottomInset}}>
          <ListItemSeparator kind="long" />
          <RetryRow onPress={retry} testID="retryButton" />
        </View>
      )}
    </>
  );
};
