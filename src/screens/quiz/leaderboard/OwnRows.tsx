import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useActiveProfile } from '#/hooks/user/useUser';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { LeaderboardEntryItem, type LeaderboardEntryProps } from './LeaderboardEntryItem';
import {
  LEADERBOARD_FOOTER_BUTTON_HEIGHT,
  LEADERBOARD_ROW_HEIGHT,
  LEADERBOARD_TABLE_HEADER_HEIGHT,
  PINNED_GAP,
} from './leaderboardLayout';

interface Place {
  rowIndex: number;
  /** The height of what lies above the rows on the screen. */
  headerHeight: number;
  scrollOffset: SharedValue<number>;
}

/** Keeps the own row in sight above the footer until the list has come to it. */
function useAnimatedLeaderboardHighlightedEntryStyle({ rowIndex, headerHeight, scrollOffset }: Place) {
  const { height } = useFrame();
  const { bottom } = useVerticalInsets();
  const rowBottom = (rowIndex + 1) * LEADERBOARD_ROW_HEIGHT + LEADERBOARD_TABLE_HEADER_HEIGHT;
  const room = height - headerHeight - LEADERBOARD_FOOTER_BUTTON_HEIGHT - bottom - rowBottom - PINNED_GAP;
  const animatedBestResultEntryItemStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: rowIndex < 0 ? 0 : Math.min(0, scrollOffset.get() + room) }],
  }));
  return { animatedBestResultEntryItemStyle };
}

export function AnimatedLeaderboardEntryItem({
  rowIndex,
  headerHeight,
  scrollOffset,
  ...entry
}: Place & LeaderboardEntryProps) {
  const { animatedBestResultEntryItemStyle } = useAnimatedLeaderboardHighlightedEntryStyle({
    rowIndex,
    headerHeight,
    scrollOffset,
  });
  return (
    <Animated.View style={[styles.band, animatedBestResultEntryItemStyle]}>
      <LeaderboardEntryItem {...entry} highlighted />
    </Animated.View>
  );
}

/** For whoever isn't among the listed. */
export function LeaderboardFixedEntryItem({
  isDisplayed,
  ...entry
}: { isDisplayed: boolean } & Omit<LeaderboardEntryProps, 'picture' | 'name'>) {
  const { bottom } = useVerticalInsets();
  const profile = useActiveProfile();
  if (!isDisplayed) return null;
  return (
    <View
      pointerEvents="none"
      style={[styles.fixed, { bottom: LEADERBOARD_FOOTER_BUTTON_HEIGHT + bottom + 6 }]}
    >
      <LeaderboardEntryItem {...entry} highlighted picture={profile?.picture} name={profile?.name} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { zIndex: 1, backgroundColor: Color.BLACK_90_SOLID },
  fixed: { position: 'absolute', left: 0, right: 0 },
});
