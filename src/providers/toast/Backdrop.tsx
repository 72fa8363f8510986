import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Color } from '#/theme/Color';

interface Props {
  isVisible: boolean;
  onPress: () => void;
}

export function Backdrop({ isVisible, onPress }: Props) {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(isVisible ? 1 : 0)), [isVisible, opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View
      onTouchStart={onPress}
      onPointerDown={onPress}
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[styles.backdrop, style]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Color.BLACK_40 },
});
