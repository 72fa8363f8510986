import type { StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  /** An animation document. */
  source: object;
  loop?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** How Android draws it. */
  renderMode?: 'AUTOMATIC' | 'HARDWARE' | 'SOFTWARE';
  style?: StyleProp<ViewStyle>;
}
