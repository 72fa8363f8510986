import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';

interface Props extends PropsWithChildren {
  color?: string;
}

const SWEEP_MS = 1000 / 0.6;

export function Shimmer({ children, color = Color.WHITE_5 }: Props) {
  const [width, setWidth] = useState(0);
  const isStill = useReducedMotion();
  const isInFront = useIsFocused();
  return (
    <View style={styles.clip} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {children}
      {width > 0 && !isStill && isInFront && (
        <Animated.View
          pointerEvents="none"
          style={[
            styles.sweep,
            {
              width,
              animationName: {
                from: { transform: [{ translateX: -width }] },
                to: { transform: [{ translateX: width }] },
              },
              animationDuration: SWEEP_MS,
              animationIterationCount: 'infinite',
            },
          ]}
        >
          <LinearGradient
            colors={[Color.TRANSPARENT, color, Color.TRANSPARENT]}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  sweep: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
