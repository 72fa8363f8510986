import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export interface OutlineProps {
  /** On a square of 256. */
  shape: string;
  color: string;
  width: number;
  height: number;
  style: StyleProp<ViewStyle>;
}

export const Outline = ({ shape, color, ...frame }: OutlineProps) => (
  <Svg aria-hidden viewBox="0 0 256 256" {...frame}>
    <Path d={shape} fill={color} />
  </Svg>
);
