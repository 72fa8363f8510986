import { onlineManager } from '@tanstack/react-query';
import { Component, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { FailedScreen } from './FailedScreen';

/** Keeps a screen that fails, or whose code can't be loaded, from taking the others with it. */
export class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    LoggerService.error('[Navigation] A screen failed', { error });
  }

  private retry = () => {
    // It may have failed at an answer that is kept, perhaps from an older version, and would do so again.
    if (onlineManager.isOnline()) queryClient.removeQueries({ type: 'inactive' });
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailedScreen onRetry={this.retry} />;
  }
}
