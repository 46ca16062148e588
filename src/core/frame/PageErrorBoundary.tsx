import {Component, type ReactNode} from 'react';

import {t} from '#/core/i18n/t';
import {describeError} from '#/core/utils/describeError';
import {crashLog} from '#/platform/crashLog';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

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
    if (!this.state.hasFailed) return this.props.children;
    return (
      <>
        <NetworkActivityBar onConnectionAvailable={this.retry} />
        <EmptyScreenState svg="error" title={t('emptyStates.errorTitle')} onRetryPress={this.retry} />
      </>
    );
  }
}
