import {Component, type ReactNode} from 'react';

import {describeError} from '#/core/utils/describeError';
import {crashLog} from '#/platform/crashLog';

type Props = {
  children: ReactNode;
  /** Rendered in place of children that have failed. `retry` renders the children again. */
  instead?: (retry: () => void) => ReactNode;
};

/** Keeps an error in its children from breaking the rest of the app. */
export class ErrorBoundary extends Component<Props, {hasFailed: boolean}> {
  override state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  override componentDidCatch(error: Error) {
    console.error(`SCREEN ERROR: ${describeError(error)}`);
    crashLog.log(`screen error: ${describeError(error)}`);
  }

  private retry = () => this.setState({hasFailed: false});

  override render() {
    return this.state.hasFailed ? this.props.instead?.(this.retry) : this.props.children;
  }
}
