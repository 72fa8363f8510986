import type { PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { withCustomSpring, withCustomTiming } from '#/hooks/animation/customAnimations';
import { MINI_PLAYER_ROOM, PLAYER_BOTTOM_TABS_GAP } from '#/navigation/tabBarMetrics';

/** The mini player's place above the tab bar. As it grows, the player rises out of the bar. */
export function DynamicTabNavigator({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  const growth = useAnimatedStyle(() => ({
    height: withCustomSpring(isShown ? MINI_PLAYER_ROOM : 0),
    opacity: withCustomTiming(isShown ? 1 : 0),
  }));
  return (
    <Animated.View pointerEvents="box-none" style={[{ paddingHorizontal: PLAYER_BOTTOM_TABS_GAP }, growth]}>
      {isShown && children}
    </Animated.View>
  );
}
