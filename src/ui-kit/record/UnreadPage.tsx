import type {ReactNode} from 'react';

import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

import type {RecordState} from './useRecord';

type UnreadPageProps = {
  page: Pick<RecordState<unknown>, 'isReading' | 'hasFailed' | 'read'>;
  /** What to say when there was nothing to read. */
  empty?: ReactNode;
};

/** Stands in place of a page until what it needs was read: waiting or, after a failure, with Retry. */
export const UnreadPage = ({page, empty}: UnreadPageProps) => (
  <Container safeArea centerVertical>
    <NetworkActivityBar absolutePosition onConnectionAvailable={page.read} />
    {page.isReading ? (
      <ActivityIndicator />
    ) : page.hasFailed ? (
      <EmptyScreenState svg="error" onRetryPress={page.read} />
    ) : (
      empty
    )}
  </Container>
);
