import {useContext, type ReactNode} from 'react';

import {t} from '#/core/i18n/t';
import {usePage} from '#/core/navigation/engine';
import {useModalBackButton} from '#/core/navigation/hooks';
import {PageContext} from '#/core/navigation/pageContext';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

import {ErrorBoundary} from './ErrorBoundary';

/** Shown in place of a failed screen. Adds the back button of a modal, which the screen itself would have added. */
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

/** Lets the user retry a screen that has failed or couldn't be fetched. */
export const PageErrorBoundary = ({children}: {children: ReactNode}) => (
  <ErrorBoundary instead={(retry) => <FailedScreen onRetry={retry} />}>{children}</ErrorBoundary>
);
