import type {ReactNode} from 'react';

import {Container} from '#/ui-kit/Container';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import type {Reading} from '#/ui-kit/status/ReadingState';

type PagePlaceholderProps = {
  reading: Reading;
  /** Shown if the request has returned nothing. */
  empty?: ReactNode;
};

/** Shown in place of a page until its data is loaded: a spinner or, after a failure, a retry button. */
export const PagePlaceholder = ({reading, empty}: PagePlaceholderProps) => (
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
