import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

export interface ObluneBlurViewProps extends ViewProps {
  /** From 0, no blur, to 100. */
  intensity?: number;
  tint?: 'dark' | 'light' | 'default';
  style?: StyleProp<ViewStyle>;
}

const MOST_OPAQUE = 0.92;

/**
 * Frosted glass over what lies behind. A real blur costs every frame while something moves below, so the glass is
 * a nearly opaque ground, denser the more blur is asked for.
 */
export function ObluneBlurView({ intensity = 50, tint = 'dark', style, ...props }: ObluneBlurViewProps) {
  const opacity = intensity > 0 ? Math.min(MOST_OPAQUE, 0.35 + intensity * 0.006) : 0;
  const ground = tint === 'light' ? `rgba(243, 243, 243, ${opacity})` : `rgba(24, 24, 27, ${opacity})`;
  return <View {...props} style={[{ backgroundColor: ground }, style]} />;
}
