import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  url: string;
  /** Names the page for screen readers. */
  title: string;
  onLoad?(): void;
  /** A browser doesn't tell when a page can't be shown. */
  onError?(): void;
  style?: StyleProp<ViewStyle>;
}
