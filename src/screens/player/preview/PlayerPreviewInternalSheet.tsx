import { useFocusEffect, useNavigation, type NavigationProp } from '@react-navigation/native';
import { useCallback, type ReactElement } from 'react';
import { View } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

import { CollectorsPreview } from '#/components/collectables/CollectorsPreview';
import { FeaturedInPreview } from '#/components/collectables/FeaturedInPreview';
import { LoggerService } from '#/core/logger/LoggerService';
import { navigateToProfile } from '#/navigation/navigateTo';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { PlayerCredits } from '../credits/PlayerCredits';
import { useMainPlayerBelowEdge } from '../MainPlayerProvider';
import { usePlayerSheetControls } from '../PlayerSheetControls';
import { PlayerRating } from '../reviews/PlayerRating';
import { PlayerReviews } from '../reviews/PlayerReviews';
import { PlayerSheetList } from '../sheet/PlayerSheetList';
import type { PlayerSheetParamList } from '../sheet/playerSheetRoutes';
import { PlayerBottomSheetStyles } from '../sheet/playerSheetStyles';
import { FadingSection } from './FadingSection';
import { PlayerBottomSheetHeader } from './PlayerBottomSheetHeader';
import { PlayerBottomSheetSections, type PlayerBottomSheetSection } from './playerBottomSheetSections';
import { PlayerBottomSheetStats } from './PlayerBottomSheetStats';

/** The sheet's first screen: all about the track in focus. */
export function PlayerPreviewInternalSheet() {
  const { animatedIndex, scrollRef } = usePlayerSheetControls();
  const navigation = useNavigation<NavigationProp<PlayerSheetParamList>>();
  const {
    debouncedFocusedPlayableItem: track,
    isLoading,
    hasFailed,
    supporters,
    featuredIn,
    posts,
    ratings,
    collaboration,
  } = useMainPlayerBelowEdge();
  const release = { itemId: track?.itemId ?? 0, itemReleaseId: track?.itemReleaseId ?? 0 };
  const hasBottomSheetBeenOpened = useSharedValue(false);

  useAnimatedReaction(
    () => animatedIndex.get() === 1,
    (isOpen) => {
      if (isOpen) hasBottomSheetBeenOpened.set(true);
    },
  );
  useFocusEffect(
    useCallback(() => {
      dispatchNativeCommand(() => scrollRef.current?.scrollToOffset({ offset: 0, animated: false }));
    }, [scrollRef]),
  );

  const sections: Record<PlayerBottomSheetSection, ReactElement | null> = {
    Header: <PlayerBottomSheetHeader />,
    Statistics: <PlayerBottomSheetStats />,
    Reviews: track && (
      <PlayerReviews
        reviews={posts?.data}
        totalPostsCount={posts?.total ?? 0}
        isLoading={isLoading}
        playableItem={track}
      />
    ),
    Rating: (
      <PlayerRating
        isLoading={isLoading}
        formattedAverage={ratings?.formattedAverage}
        scores={ratings?.scores}
        hasBottomSheetBeenOpened={hasBottomSheetBeenOpened}
      />
    ),
    Collectors: track && (
      <CollectorsPreview
        itemReleaseId={track.itemReleaseId}
        supporters={supporters?.data}
        total={supporters?.total ?? 0}
        isLoading={isLoading}
        onCollectorPress={({ profileId }) => navigateToProfile({ profileId, isArtist: false })}
        onShowAllPress={() =>
          navigation.navigate('PlayerCollectors', { ...release, collectorsCount: supporters?.total ?? 0 })
        }
      />
    ),
    FeaturedIn: track && (
      <FeaturedInPreview
        featuredIn={featuredIn?.data}
        count={featuredIn?.total ?? 0}
        isLoading={isLoading}
        onShowAllPress={() =>
          navigation.navigate('PlayerFeaturedIn', { ...release, featuredInCount: featuredIn?.total ?? 0 })
        }
      />
    ),
    Credits:
      track && collaboration ? (
        <PlayerCredits
          itemReleaseId={track.itemReleaseId}
          trackName={track.name}
          artistName={track.artistName}
          collaborators={collaboration.collaborators}
        />
      ) : null,
    Footer: <View style={PlayerBottomSheetStyles.footer} />,
  };

  return (
    <PlayerSheetList
      listRef={scrollRef}
      // Without the page there is nothing to say below the header.
      data={hasFailed ? PlayerBottomSheetSections.slice(0, 1) : PlayerBottomSheetSections}
      keyExtractor={(section) => section}
      renderItem={({ item }) => {
        const isAlwaysSeen = item === 'Header' || item === 'Footer';
        const section = sections[item];
        return isAlwaysSeen ? section : <FadingSection>{section}</FadingSection>;
      }}
      initialNumToRender={1}
      windowSize={10}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={PlayerBottomSheetStyles.contentContainer}
      onScrollToIndexFailed={(failure) => {
        LoggerService.warn('[PlayerPreviewInternalSheet] Scroll to index failed', failure);
        const offset = failure.averageItemLength * failure.index;
        dispatchNativeCommand(() => scrollRef.current?.scrollToOffset({ offset, animated: false }));
      }}
    />
  );
}
