import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { CollectionButton } from '#/components/collectables/CollectionButton';
import { toReviewedTrack } from '#/components/collectables/toReviewedTrack';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useHeaderHeight } from '#/hooks/layout/useHeaderHeight';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { navigateToCreateMusicFeedReview } from '#/navigation/navigateTo';
import type { GeneralParamList } from '#/navigation/routes';
import { useFrame } from '#/platform/frame';
import { useInert } from '#/platform/inert';
import { PlayerAnalytics } from '#/services/AudioPlayerHandler/PlayerAnalytics';
import type { PlaylistItem } from '#/states/Player/playlistItems';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { clamp } from '#/utils/clamp';
import { PlayableCarousel, type PlayableCarouselRef } from './carousel/PlayableCarousel';
import { PlayerControls } from './controls/PlayerControls';
import { usePlayerHeader } from './header/usePlayerHeader';
import { useMainPlayer } from './MainPlayerProvider';
import { PlayerLight } from './PlayerLight';
import { usePlayerSheetControls } from './PlayerSheetControls';
import { PlayerBottomSheetSections } from './preview/playerBottomSheetSections';
import { PlayerBottomSheet } from './sheet/PlayerBottomSheet';
import { usePlayerSheetActiveRoute } from './sheet/playerSheetActiveRoute';
import { useOnSheetRaised } from './sheet/useOnSheetRaised';
import { SHEET_OVERLAP } from './sheet/usePlayerSheetSnapPoints';
import { usePlayerRoom } from './usePlayerRoom';

interface Props {
  playlist: readonly PlaylistItem[];
  /** Whether the player is the screen that the person sees. */
  focused: boolean;
  destination?: GeneralParamList['ItemInitialisedContextPlayer']['destination'];
}

export function MainPlayer({ playlist, focused, destination }: Props) {
  const carouselRef = useRef<PlayableCarouselRef>(null);
  const behindRef = useRef<View>(null);
  const { animatedIndex } = usePlayerSheetControls();
  const { isOfflineMode } = useOfflineMode();
  const [isCovered, setIsCovered] = useState(false);
  const { width } = useFrame();
  const room = usePlayerRoom();
  const marginTop = useHeaderHeight() - SHEET_OVERLAP;
  const { bottom } = useVerticalInsets();
  const carouselStyle = useGivingWay(animatedIndex, { shrinksTo: 0.6, rises: 40 });
  const controlsStyle = useGivingWay(animatedIndex, { shrinksTo: 0.9, rises: 140 });
  usePlayerHeader({ progress: animatedIndex });
  useOnSheetRaised(setIsCovered);
  useInert(behindRef, isCovered);

  const onPrevious = () => {
    PlayerAnalytics.firePreviousButtonClickedEvent();
    void carouselRef.current?.scrollToPrevious();
  };
  const onNext = () => {
    PlayerAnalytics.fireNextButtonClickedEvent();
    void carouselRef.current?.scrollToNext();
  };

  return (
    <View style={MainStyles.screen}>
      <PlayerLight />
      <View style={[MainStyles.fill, { marginTop }]}>
        <View ref={behindRef} collapsable={false} aria-hidden={isCovered} style={room}>
          <Animated.View style={[styles.carousel, carouselStyle]}>
            <PlayableCarousel ref={carouselRef} width={width} playlist={playlist} focused={focused} />
          </Animated.View>
          <Animated.View style={controlsStyle}>
            <PlayerControls onPrevious={onPrevious} onNext={onNext} />
          </Animated.View>
        </View>
        {!isOfflineMode && playlist.length > 0 && (
          <>
            <PlayerBottomSheet focused={focused} destination={destination} />
            <PlayerCollectButton containerStyle={[styles.collect, { paddingBottom: bottom }]} />
          </>
        )}
      </View>
    </View>
  );
}

/** What lies behind the sheet moves back as it rises. Nothing of it runs on the script's thread. */
const useGivingWay = (
  sheet: SharedValue<number>,
  { shrinksTo, rises }: { shrinksTo: number; rises: number },
) =>
  useAnimatedStyle(() => ({
    opacity: interpolate(sheet.get(), [0, 0.8], [1, 0], 'clamp'),
    transform: [
      { translateY: interpolate(sheet.get(), [0, 1], [0, -rises], 'clamp') },
      { scale: interpolate(sheet.get(), [0, 1], [1, shrinksTo], 'clamp') },
    ],
  }));

const COUNTS_AS_UP = 0.95;
const DARKENING = ['hsla(240, 6%, 10%, 0)', Color.BLACK_90_SOLID] as const;

/** Collects the track in focus; one that isn't for sale leads to its reviews, and from there to the form. */
function PlayerCollectButton({ containerStyle }: { containerStyle: StyleProp<ViewStyle> }) {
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
  carousel: { flexShrink: 1 },
  collect: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 9999 },
  place: { alignItems: 'center', paddingTop: 16 },
  ground: { flex: 1 },
});
