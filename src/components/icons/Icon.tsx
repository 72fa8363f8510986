import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { GLYPHS } from '#/assets/icons/glyphs';
import { Color } from '#/theme/Color';
import { findDrawing, type DRAWN_ICONS } from './drawnIcons';
import { Outline } from './Outline';

export type IconName = keyof typeof GLYPHS | keyof typeof DRAWN_ICONS;

export interface IconProps {
  name: IconName;
  size?: number;
  width?: number;
  height?: number;
  /** An array colours the layers in order, from the lowest up. */
  color?: string | readonly string[];
  /** The same as `color`; "none" leaves the colour as it is. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

const DEFAULT_SIZE = 24;

/** An icon beside a label says nothing new, so screen readers skip it; a button has its own label. */
export function Icon({ name, size = DEFAULT_SIZE, width = size, height, color, fill, style }: IconProps) {
  const drawing = findDrawing(name);
  const [asked, above] = typeof color === 'string' ? [color] : (color ?? []);
  const paint = asked ?? (fill && fill !== 'none' ? fill : (drawing?.ownColor ?? Color.WHITE_95_SOLID));
  const frame = { width, height: height ?? width / (drawing?.ratio ?? 1), style: [styles.icon, style] };

  if (!drawing) return <Outline shape={GLYPHS[name as keyof typeof GLYPHS]} color={paint} {...frame} />;
  return (
    <Svg aria-hidden viewBox={drawing.viewBox} {...frame}>
      {drawing.draw(paint, above)}
    </Svg>
  );
}

// A narrow row squeezes its texts, never its icons.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
