import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {RetryRow} from '#/ui-kit/RetryRow';

/** Something that a page needs from the site, as `useChoices` and `useFormRecord` give it. */
export type Reading = {isReading: boolean; hasFailed: boolean; read: () => void};

type ReadingStateProps = {readings: Reading[]; testID?: string};

/**
 * How the reading of what a form or filter needs goes: a stripe while it is on its way, Retry when it couldn't be read. With
 * the connection it is asked for again by itself.
 */
export const ReadingState = ({readings, testID = 'retryButton'}: ReadingStateProps) => {
  const failed = readings.filter(({hasFailed}) => hasFailed);
  const readAgain = () => failed.forEach(({read}) => read());
  return (
    <>
      <NetworkActivityBar
        active={readings.some(({isReading}) => isReading)}
        absolutePosition="progress"
        onConnectionAvailable={readAgain}
      />
      {failed.length > 0 && <RetryRow onPress={readAgain} testID={testID} />}
    </>
  );
};
