import type { PropsWithChildren } from 'react';

import { EXPANDED_CHIP_HEIGHT, PLAYER_BOTTOM_TABS_GAP } from '#/navigation/tabBarMetrics';
import { transition, TransitionView } from '#/platform/transitions';
import { Appearing } from '#/platform/transitions/Appearing';

const GROWTH = transition(['height'], 200);

/** The mini player's place above the tab bar. As it grows, the player rises out of the bar. */
export function DynamicTabNavigator({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  const height = isShown ? EXPANDED_CHIP_HEIGHT + PLAYER_BOTTOM_TABS_GAP : 0;
  return (
    <TransitionView
      pointerEvents="box-none"
      style={[{ height, paddingHorizontal: PLAYER_BOTTOM_TABS_GAP }, GROWTH]}
    >
      {isShown && <Appearing>{children}</Appearing>}
    </TransitionView>
  );
}
