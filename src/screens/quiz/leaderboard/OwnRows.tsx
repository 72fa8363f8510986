import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { EdgeFade } from '#/components/effects/EdgeFade';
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

interface TablePlace {
  /** The height of what lies above the rows on the screen. */
  headerHeight: number;
  scrollOffset: SharedValue<number>;
}

interface Place extends TablePlace {
  rowIndex: number;
}

/** Where the footer begins, from the table's top while nothing is scrolled. */
function useFooterTop(headerHeight: number) {
  const { height } = useFrame();
  const { bottom } = useVerticalInsets();
  return height - headerHeight - LEADERBOARD_FOOTER_BUTTON_HEIGHT - bottom;
}

/** Keeps the person's row in view above the footer until the list has scrolled to it. */
function useAnimatedLeaderboardHighlightedEntryStyle({ rowIndex, headerHeight, scrollOffset }: Place) {
  const rowBottom = (rowIndex + 1) * LEADERBOARD_ROW_HEIGHT + LEADERBOARD_TABLE_HEADER_HEIGHT;
  const room = useFooterTop(headerHeight) - rowBottom - PINNED_GAP;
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

/**
 * The rows fade out above the footer. The fade moves with the list, so that the person's row can lie over it.
 */
export function LeaderboardFade({ headerHeight, scrollOffset }: TablePlace) {
  const top = useFooterTop(headerHeight);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: scrollOffset.get() + top }] }));
  return (
    <View pointerEvents="none" style={styles.fadeRoom}>
      <Animated.View style={place}>
        <EdgeFade edge="bottom" />
      </Animated.View>
    </View>
  );
}

/** For people who aren't listed. */
export function LeaderboardFixedEntryItem({
  isDisplayed,
  ...entry
}: { isDisplayed: boolean } & Omit<LeaderboardEntryProps, 'picture' | 'avatarColourMix' | 'name'>) {
  const { bottom } = useVerticalInsets();
  const profile = useActiveProfile();
  if (!isDisplayed) return null;
  return (
    <View pointerEvents="none" style={[styles.fixed, { bottom: LEADERBOARD_FOOTER_BUTTON_HEIGHT + bottom }]}>
      <View>
        <EdgeFade edge="bottom" />
      </View>
      <View style={styles.fixedBand}>
        <LeaderboardEntryItem
          {...entry}
          highlighted
          picture={profile?.picture}
          avatarColourMix={profile?.avatarColourMix}
          name={profile?.name}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fadeRoom: { height: 0, zIndex: 1 },
  band: { zIndex: 2, backgroundColor: Color.BLACK_90_SOLID },
  fixedBand: { paddingBottom: 6, backgroundColor: Color.BLACK_90_SOLID },
  fixed: { position: 'absolute', left: 0, right: 0 },
});
