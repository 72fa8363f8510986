import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { CollectionButton } from '#/components/collectables/CollectionButton';
import { toReviewedTrack } from '#/components/collectables/toReviewedTrack';
import { navigateToCreateMusicFeedReview } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { clamp } from '#/utils/clamp';
import { useMainPlayer } from './MainPlayerProvider';
import { usePlayerSheetControls } from './PlayerSheetControls';
import { PlayerBottomSheetSections } from './preview/playerBottomSheetSections';
import { usePlayerSheetActiveRoute } from './sheet/playerSheetActiveRoute';

const COUNTS_AS_UP = 0.95;
const DARKENING = ['hsla(240, 6%, 10%, 0)', Color.BLACK_90_SOLID] as const;

/** Collects the track in focus; one that isn't for sale leads to its reviews, and from there to the form. */
export function PlayerCollectButton({ containerStyle }: { containerStyle: StyleProp<ViewStyle> }) {
  const { debouncedFocusedPlayableItem: track, posts, isLoading } = useMainPlayer();
  const { animatedIndex, sheetRef, scrollRef } = usePlayerSheetControls();
  const activeRoute = usePlayerSheetActiveRoute();
  const appearing = useAnimatedStyle(() => ({ opacity: clamp(animatedIndex.get(), 0, 1) }));
  if (!track || activeRoute !== 'Preview') return null;

  const review = () => {
    if (!posts?.total || animatedIndex.get() >= COUNTS_AS_UP) {
      navigateToCreateMusicFeedReview(toReviewedTrack(track));
      return;
    }
    sheetRef.current?.expand();
    const index = PlayerBottomSheetSections.indexOf('Reviews');
    scrollRef.current?.scrollToIndex({ index, animated: true });
  };

  return (
    <View pointerEvents="box-none" style={[styles.place, containerStyle]}>
      {/* The raised sheet's cards end before they reach the button. */}
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, appearing]}>
        <LinearGradient colors={DARKENING} locations={[0, 0.4]} style={styles.ground} />
      </Animated.View>
      <CollectionButton item={track} isLoading={isLoading} onReviewTrackPress={review} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingTop: 16 },
  ground: { flex: 1 },
});
