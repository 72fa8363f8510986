import { PixelRatio, Platform, StyleSheet, View } from 'react-native';

import { Color, TRANSPARENT_TEXT_COLOR } from '#/theme/Color';
import { OBText, type OBTextProps } from './OBText';

interface Props extends OBTextProps {
  isBlurred?: boolean;
}

/** Blurred, the text can be neither read nor heard. Older phones know no blur filter, so only its shadow is drawn. */
export function OBBlurredText({ isBlurred, ...props }: Props) {
  if (!isBlurred) return <OBText {...props} />;
  return (
    // In a row the frame has to give way like the text.
    <View aria-hidden style={{ flexShrink: StyleSheet.flatten(props.style)?.flexShrink }}>
      <OBText {...props} style={[props.style, styles.blurred]} />
    </View>
  );
}

const RADIUS = 12;

const styles = StyleSheet.create({
  blurred: {
    color: TRANSPARENT_TEXT_COLOR,
    // An opaque colour would become as transparent as the text.
    textShadowColor: Color.WHITE_80,
    // Android counts it in pixels; in points, the letters would only be soft.
    textShadowRadius: Platform.OS === 'android' ? PixelRatio.getPixelSizeForLayoutSize(RADIUS) : RADIUS,
    textShadowOffset: { width: 0, height: 0 },
    // Its own box would cut the shadow off.
    padding: 16,
    margin: -16,
    maxWidth: '200%',
  },
});
