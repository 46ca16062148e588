import type {ReactNode} from 'react';

import {t} from '#/core/i18n/t';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

import {ErrorBoundary} from './ErrorBoundary';

/** Shown in place of a failed screen. */
const FailedScreen = ({onRetry}: {onRetry: () => void}) => (
  <>
    <NetworkActivityBar onConnectionAvailable={onRetry} />
    <EmptyScreenState svg="error" title={t('emptyStates.errorTitle')} onRetryPress={onRetry} />
  </>
);

/** Lets the user retry a screen that has failed or couldn't be fetched. */
export const PageErrorBoundary = ({children}: {children: ReactNode}) => (
  <ErrorBoundary instead={(retry) => <FailedScreen onRetry={retry} />}>{children}</ErrorBoundary>
);
