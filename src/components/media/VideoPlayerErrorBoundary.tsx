import { Component, type PropsWithChildren, type ReactNode } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';

interface Props extends PropsWithChildren {
  logMessage: string;
  fallback?: ReactNode;
}

/** A video or an ad that can't be shown gives way to `fallback`, and the screen around it keeps working. */
export class VideoPlayerErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    LoggerService.warn(this.props.logMessage, { error });
  }

  override render() {
    return this.state.hasFailed ? (this.props.fallback ?? null) : this.props.children;
  }
}
