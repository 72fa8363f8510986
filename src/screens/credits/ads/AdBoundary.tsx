import { Component, type PropsWithChildren, type ReactNode } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';

interface Props {
  record: string;
  fallback: ReactNode;
}

/** Keeps a failing ad from taking the screen with it. */
export class AdBoundary extends Component<PropsWithChildren<Props>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    LoggerService.warn(this.props.record, { error });
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
