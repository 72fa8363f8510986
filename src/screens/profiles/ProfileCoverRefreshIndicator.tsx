import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { REFRESH_TRIGGER_THRESHOLD } from './pager/usePageHand';

interface Props {
  scrollY: SharedValue<number>;
  isRefreshing: boolean;
}

/** Even a spinner that can't be seen costs time in every frame. */
export function ProfileCoverRefreshIndicator(props: Props) {
  const { scrollY, isRefreshing } = props;
  const [isPulled, setIsPulled] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() < 0,
    (isDown, wasDown) => {
      if (isDown !== (wasDown ?? false)) scheduleOnRN(setIsPulled, isDown);
    },
  );
  return (isPulled || isRefreshing) && <Indicator {...props} />;
}

/** Grows as the page is pulled down; fully there, it says that letting go refreshes. */
function Indicator({ scrollY, isRefreshing }: Props) {
  const { top } = useVerticalInsets();
  const style = useAnimatedStyle(() => {
    const pull = interpolate(scrollY.get(), [-REFRESH_TRIGGER_THRESHOLD, 0], [1, 0], 'clamp');
    const strength = isRefreshing ? 1 : pull;
    return { opacity: strength, transform: [{ scale: strength }] };
  });
  return (
    <Animated.View
      aria-hidden={!isRefreshing}
      pointerEvents="none"
      style={[styles.indicator, { top: top + HEADER_HEIGHT + 12 }, style]}
    >
      <ObluneActivityIndicator size="small" color={Color.WHITE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  indicator: { position: 'absolute', left: 0, right: 0, zIndex: 2, alignItems: 'center' },
});
