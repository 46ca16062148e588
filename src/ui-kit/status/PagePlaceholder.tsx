import type {ReactNode} from 'react';

import {Container} from '#/ui-kit/Container';

import {ActivityIndicator} from './ActivityIndicator';
import {EmptyScreenState} from './EmptyScreenState';
import type {FetchState} from './FetchStatus';
import {NetworkActivityBar} from './NetworkActivityBar';

type PagePlaceholderProps = {
  request: FetchState;
  /** Shown if the request has returned nothing. */
  empty?: ReactNode;
};

/** Shown in place of a page until its data is loaded: a spinner or, after a failure, a retry button. */
export const PagePlaceholder = ({request, empty}: PagePlaceholderProps) => (
  <Container safeArea centerVertical>
    <NetworkActivityBar absolutePosition onConnectionAvailable={request.refetch} />
    {request.isFetching ? (
      <ActivityIndicator />
    ) : request.hasFailed ? (
      <EmptyScreenState svg="error" onRetryPress={request.refetch} />
    ) : (
      empty
    )}
  </Container>
);
