import { Component, type ReactNode } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';

interface Props {
  /** What the row shows: lists reuse their rows. */
  of: unknown;
  /** A function runs within the boundary, and may fail there too. */
  children: ReactNode | (() => ReactNode);
}

interface State {
  of?: unknown;
  hasFailed: boolean;
}

const Drawn = ({ by }: { by(): ReactNode }) => by();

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
    const { children } = this.props;
    if (this.state.hasFailed) return null;
    return typeof children === 'function' ? <Drawn by={children} /> : children;
  }
}
