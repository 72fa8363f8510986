import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { REFRESH_TRIGGER_THRESHOLD } from './pager/usePageHand';

interface Props {
  scrollY: SharedValue<number>;
  isRefreshing: boolean;
}

/** Grows as the page is pulled down; fully there, it says that letting go refreshes. */
export function ProfileCoverRefreshIndicator({ scrollY, isRefreshing }: Props) {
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
