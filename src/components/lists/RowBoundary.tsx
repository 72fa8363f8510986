import { Component, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';

interface Props extends PropsWithChildren {
  /** What the row shows: lists reuse their rows. */
  of: unknown;
}

interface State {
  of?: unknown;
  hasFailed: boolean;
}

/** Leaves out a row that can't be drawn, so that it doesn't take the others with it. */
export class RowBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });
  static getDerivedStateFromProps = ({ of }: Props, state: State) =>
    of === state.of ? null : { of, hasFailed: false };

  override componentDidCatch(error: Error) {
    LoggerService.error('[List] A row could not be drawn', { error });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
