import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Color } from '#/theme/Color';

const LEAST_SHOWN = 5;
const FILL_MS = 300;

export function ProgressBar({ progress }: { progress: number }) {
  const reached = Math.min(progress, 100);
  const width = useSharedValue(0);
  useEffect(() => {
    width.set(withTiming(Math.max(LEAST_SHOWN, reached), { duration: FILL_MS }));
  }, [reached, width]);
  const fill = useAnimatedStyle(() => ({ width: `${width.get()}%` }));

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(reached) }}
      style={styles.track}
    >
      {reached === 100 ? (
        <LinearGradient
          colors={['#E9E9E9', '#FFFFFF']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.full}
        />
      ) : (
        <Animated.View style={[styles.fill, fill]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, marginTop: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: Color.WHITE_30 },
  full: { flex: 1 },
  fill: { height: '100%', borderRadius: 4, backgroundColor: Color.WHITE_95_SOLID },
});
