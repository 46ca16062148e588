import {Component, useContext, type ReactNode} from 'react';

import {t} from '#/core/i18n/t';
import {usePage} from '#/core/navigation/engine';
import {useModalBackButton} from '#/core/navigation/hooks';
import {PageContext} from '#/core/navigation/pageContext';
import {describeError} from '#/core/utils/describeError';
import {crashLog} from '#/platform/crashLog';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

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

type Props = {children: ReactNode};

/** A screen that fails, or whose code can't be fetched, leaves the rest of the app standing and can be tried again. */
export class PageErrorBoundary extends Component<Props, {hasFailed: boolean}> {
  override state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  override componentDidCatch(error: Error) {
    console.error(`SCREEN ERROR: ${describeError(error)}`);
    crashLog.log(`screen error: ${describeError(error)}`);
  }

  private retry = () => this.setState({hasFailed: false});

  override render() {
    return this.state.hasFailed ? <FailedScreen onRetry={this.retry} /> : this.props.children;
  }
}
