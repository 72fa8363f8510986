import { useAtomValue } from 'jotai';

import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { PLAYER_BOTTOM_TABS_GAP } from '#/navigation/tabBarMetrics';
import { UploadCardHeightAtom } from '#/states/Feed/feedAtoms';

/** What the mini player and the card of a post on its way take above the tab bar. */
export function useFloatingRoom() {
  const playerHeight = useAdjustedBottomTabBarHeight();
  const cardHeight = useAtomValue(UploadCardHeightAtom);
  return playerHeight + (cardHeight && cardHeight + PLAYER_BOTTOM_TABS_GAP);
}
