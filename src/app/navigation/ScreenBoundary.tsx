import { Component, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { FailedScreen } from './FailedScreen';

interface Props extends PropsWithChildren {
  onRetry(): void;
}

/** Keeps a screen that fails, or whose code can't be loaded, from taking the others with it. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    LoggerService.error('[Navigation] A screen failed', { error });
  }

  private retry = () => {
    this.props.onRetry();
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailedScreen onRetry={this.retry} />;
  }
}
