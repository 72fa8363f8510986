import type { ReactElement } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface PullPastEndProps {
  /** How far a finger has to keep going once the end is reached. */
  distance: number;
  /** Once for each drag. */
  onPull(): void;
  /** Called with the props for the horizontal list inside. */
  children(
    scrolling: Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange' | 'scrollEventThrottle'>,
  ): ReactElement;
}
