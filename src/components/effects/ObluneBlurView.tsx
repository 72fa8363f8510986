import { Platform, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

export interface ObluneBlurViewProps extends ViewProps {
  /** From 0, no blur, to 100. */
  intensity?: number;
  tint?: 'dark' | 'light' | 'default';
  /** For whatever scrolls: a blur there would slow down every frame. */
  isFlat?: boolean;
  style?: StyleProp<ViewStyle>;
}

const MOST_OPAQUE = 0.92;
const GROUNDS = { dark: '24, 24, 27', default: '24, 24, 27', light: '243, 243, 243' };

/** Frosted glass over what lies behind. Android can't blur that cheaply, and only shows the ground. */
export function ObluneBlurView({
  intensity = 50,
  tint = 'dark',
  isFlat,
  style,
  ...props
}: ObluneBlurViewProps) {
  if (intensity <= 0) return <View {...props} style={style} />;
  // Strong ones lie over whole screens, whose texts would stay readable without a blur.
  const opacity =
    Platform.OS === 'android' && intensity >= 60 ? 0.95 : Math.min(MOST_OPAQUE, 0.35 + intensity * 0.006);
  const glass = {
    backgroundColor: `rgba(${GROUNDS[tint]}, ${opacity})`,
    backdropFilter: isFlat ? undefined : `blur(${intensity * 0.3}px)`,
  };
  return <View {...props} style={[glass, style]} />;
}
