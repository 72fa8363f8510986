import { StyleSheet, type ViewProps } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

import type { OutlineProps } from './Outline';
import { scaleOutline } from './scaleOutline';

/**
 * The shape is brought to its size here. Otherwise the browser would give each icon a transform and a clip of its
 * own, and sort them again whenever a row comes or goes; as a background picture each would be a document of its
 * own.
 */
export const Outline = ({ shape, color, width, height, style }: OutlineProps) => (
  <Drawing aria-hidden style={[styles.whole, { width, height }, style]}>
    <path d={scaleOutline(shape, width / 256)} fill={color} />
  </Drawing>
);

const Drawing = (props: ViewProps) => createElement('svg', props);

const styles = StyleSheet.create({ whole: { overflow: 'visible' } });
