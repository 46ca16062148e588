import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

/** The state of a request for data that a page needs, as returned by `useChoices` and `useFormRecord`. */
export type Reading = {isReading: boolean; hasFailed: boolean; read: () => void};

type ReadingStateProps = {readings: Reading[]; testID?: string};

/**
 * Shows the state of the requests that a form or filter depends on: a progress bar while one is running, a retry row if
 * one has failed. Failed requests are repeated automatically when the connection is back.
 */
export const ReadingState = ({readings, testID = 'retryButton'}: ReadingStateProps) => {
  const failed = readings.filter(({hasFailed}) => hasFailed);
  const refetch = () => failed.forEach(({read}) => read());
  return (
    <>
      <NetworkActivityBar
        active={readings.some(({isReading}) => isReading)}
        absolutePosition="progress"
        onConnectionAvailable={refetch}
      />
      {failed.length > 0 && <RetryRow onPress={refetch} testID={testID} />}
    </>
  );
};
