import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh?(): void;
  enabled?: boolean;
  tintColor?: string;
  /** How far below the top the spinner rests, for lists that run under a header. */
  progressViewOffset?: number;
  /** The scroll view hands itself and its style in. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
