import type { ReactElement } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface PullPastEndProps {
  /** How far a finger has to go on once the end is reached. */
  distance: number;
  /** Once for each drag. */
  onPull(): void;
  /** Gets what the sideways list inside has to be given. */
  children(
    scrolling: Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange' | 'scrollEventThrottle'>,
  ): ReactElement;
}
