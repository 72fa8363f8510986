import type { PropsWithChildren } from 'react';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { PLAYER_BOTTOM_TABS_GAP } from '#/navigation/tabBarMetrics';

/** The mini player's place above the tab bar. */
export function DynamicTabNavigator({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  return (
    <Animated.View
      pointerEvents="box-none"
      layout={LinearTransition.duration(200)}
      style={{ paddingHorizontal: PLAYER_BOTTOM_TABS_GAP }}
    >
      {isShown && (
        <Animated.View
          entering={FadeIn.duration(200)}
          exiting={FadeOut.duration(150)}
          style={{ marginBottom: PLAYER_BOTTOM_TABS_GAP }}
        >
          {children}
        </Animated.View>
      )}
    </Animated.View>
  );
}
