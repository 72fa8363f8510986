import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Color } from '#/theme/Color';
import { MAX_ELEVATION, MIN_ELEVATION, repeatedTiming } from './repeatedTiming';

interface Props {
  isAnimated?: boolean;
  isActive?: boolean;
  colors?: { active: string; inactive: string };
  itemWidth?: number;
  lineStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const ROW_HEIGHT = 18;
const REST_HEIGHT = 3;

/** The mark of the track that plays. */
export function RepeatedLinesAnimation({
  isAnimated = true,
  isActive = true,
  colors = { active: Color.BLUE, inactive: Color.WHITE_95_SOLID },
  itemWidth = 3,
  lineStyle,
  containerStyle,
}: Props) {
  const look = {
    width: itemWidth,
    borderRadius: itemWidth / 2,
    backgroundColor: isActive ? colors.active : colors.inactive,
  };
  return (
    <View aria-hidden style={[styles.row, containerStyle]}>
      {[true, false, true].map((toggled, place) => (
        <Line key={place} isAnimated={isAnimated} toggled={toggled} style={[look, lineStyle]} />
      ))}
    </View>
  );
}

interface LineProps {
  isAnimated: boolean;
  toggled: boolean;
  style: StyleProp<ViewStyle>;
}

function Line({ isAnimated, toggled, style }: LineProps) {
  const height = useSharedValue(toggled ? MAX_ELEVATION : MIN_ELEVATION);
  const liveliness = useSharedValue(isAnimated ? 1 : 0);
  const isInFront = useIsFocused();

  useEffect(() => {
    if (!isAnimated || !isInFront) return;
    repeatedTiming(height, toggled);
    return () => cancelAnimation(height);
  }, [height, isAnimated, isInFront, toggled]);
  useEffect(() => liveliness.set(withTiming(isAnimated ? 1 : 0)), [isAnimated, liveliness]);

  // The row hides what is lowered, so nothing has to be laid out again.
  const lowered = useAnimatedStyle(() => ({
    transform: [
      { translateY: ROW_HEIGHT - interpolate(liveliness.get(), [0, 1], [REST_HEIGHT, height.get()]) },
    ],
  }));
  return <Animated.View style={[styles.line, style, lowered]} />;
}

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', gap: 2, overflow: 'hidden' },
  line: { height: ROW_HEIGHT, transitionProperty: 'backgroundColor', transitionDuration: 300 } as ViewStyle,
});
