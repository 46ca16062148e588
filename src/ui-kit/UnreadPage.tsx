import type {ReactNode} from 'react';

import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import type {Reading} from '#/ui-kit/ReadingState';

type UnreadPageProps = {
  reading: Reading;
  /** What to say when there was nothing to read. */
  empty?: ReactNode;
};

/** Stands in place of a page until what it needs was read: waiting or, after a failure, with Retry. */
export const UnreadPage = ({reading, empty}: UnreadPageProps) => (
  <Container safeArea centerVertical>
    <NetworkActivityBar absolutePosition onConnectionAvailable={reading.read} />
    {reading.isReading ? (
      <ActivityIndicator />
    ) : reading.hasFailed ? (
      <EmptyScreenState svg="error" onRetryPress={reading.read} />
    ) : (
      empty
    )}
  </Container>
);
