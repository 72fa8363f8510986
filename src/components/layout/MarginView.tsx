import type { PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface Props extends PropsWithChildren {
  mt?: number;
  mb?: number;
  ml?: number;
  mr?: number;
  opacity?: SharedValue<number>;
}

export function MarginView({ mt = 0, mb = 0, ml = 0, mr = 0, opacity, children }: Props) {
  const fade = useAnimatedStyle(() => ({ opacity: opacity?.get() ?? 1 }));
  return (
    <Animated.View style={[{ marginTop: mt, marginBottom: mb, marginLeft: ml, marginRight: mr }, fade]}>
      {children}
    </Animated.View>
  );
}
