import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

/** The state of a request for data that a page needs, as returned by `useChoices` and `useFormRecord`. */
export type FetchState = {isFetching: boolean; hasFailed: boolean; refetch: () => void};

type FetchStatusProps = {requests: FetchState[]; testID?: string};

/**
 * Shows the state of the requests that a form or filter depends on: a progress bar while one is running, a retry row if
 * one has failed. Failed requests are repeated automatically when the connection is back.
 */
export const FetchStatus = ({requests, testID = 'retryButton'}: FetchStatusProps) => {
  const failed = requests.filter(({hasFailed}) => hasFailed);
  const retry = () => failed.forEach(({refetch}) => refetch());
  return (
    <>
      <NetworkActivityBar
        active={requests.some(({isFetching}) => isFetching)}
        absolutePosition="progress"
        onConnectionAvailable={retry}
      />
      {failed.length > 0 && <RetryRow onPress={retry} testID={testID} />}
    </>
  );
};
