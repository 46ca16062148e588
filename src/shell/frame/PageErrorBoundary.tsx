import {useContext, type ReactNode} from 'react';

import {t} from '#/core/i18n/t';
import {usePage} from '#/core/navigation/engine';
import {useModalBackButton} from '#/core/navigation/hooks';
import {PageContext} from '#/core/navigation/pageContext';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

import {ErrorBoundary} from './ErrorBoundary';

/** Stands in the failed screen's place. The way out of a modal is the screen's own work, so that is here too. */
const FailedScreen = ({onRetry}: {onRetry: () => void}) => {
  const componentId = useContext(PageContext)?.id ?? '';
  useModalBackButton({componentId, isModal: usePage(componentId)?.props.isModal === true});
  return (
    <>
      <NetworkActivityBar onConnectionAvailable={onRetry} />
      <EmptyScreenState svg="error" title={t('emptyStates.errorTitle')} onRetryPress={onRetry} />
    </>
  );
};

/** A screen that fails, or whose code can't be fetched, can be tried again. */
export const PageErrorBoundary = ({children}: {children: ReactNode}) => (
  <ErrorBoundary instead={(retry) => <FailedScreen onRetry={retry} />}>{children}</ErrorBoundary>
);
