import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { useMoreOptionsSheet, type MoreOption } from '#/components/collectables/useMoreOptionsSheet';
import { Header } from '#/components/header/Header';
import { IconButton } from '#/components/icons/IconButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useGetItemIncludingRelations } from '#/hooks/collectables/useGetItem';
import { useTrackState } from '#/hooks/collectables/useTrackState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useActivePlayable } from '#/hooks/player/useAudioPlayerState';
import { useShareItem } from '#/hooks/sharing/useShareItem';
import { useSteady } from '#/hooks/state/useSteady';
import { navigateToAlbumItem, navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { clamp } from '#/utils/clamp';
import { useMainPlayer } from '../MainPlayerProvider';
import { PlayerCloseButton } from './PlayerCloseButton';
import { PlayerHeaderTitleAtom, withState } from './playerHeaderTitle';

interface Input {
  /** The sheet's position. */
  progress: SharedValue<number>;
}

/**
 * The header of the player's route. Its options are set once: each change would redraw the app's whole stack.
 */
export function usePlayerHeader({ progress }: Input) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const openMenu = useSteady(usePlayerMenuSheet().onMenuOpen);

  useEffect(() => {
    navigation.setOptions({
      headerShown: true,
      headerTransparent: true,
      header: (props: object) => <Header options={{}} {...props} />,
      headerLeft: () => <PlayerCloseButton onPress={goBack} />,
      headerTitle: () => <PlayerTitle progress={progress} />,
      headerRight: () => (
        <IconButton
          icon="dotdotdot"
          accessibilityLabel={t('labels.moreOptions')}
          size={HEADER_HEIGHT}
          onPress={openMenu}
        />
      ),
    });
  }, [navigation, goBack, openMenu, progress, t]);
}

/** A track's name appears as the sheet covers it; what stands nowhere else is always there. */
function PlayerTitle({ progress }: Input) {
  const state = useTrackState(useActivePlayable());
  const title = withState(useAtomValue(PlayerHeaderTitleAtom), state);
  const type = title?.type;
  const appearing = useAnimatedStyle(() => {
    if (type === 'inactive') return { opacity: 1 };
    return { opacity: type === 'grid' ? withTiming(1) : clamp(progress.get(), 0, 1) };
  });
  if (!title) return null;

  const isInactive = title.type === 'inactive';
  return (
    <Animated.View style={[styles.title, appearing]}>
      <PressableOpacity
        onPress={title.type === 'grid' ? () => navigateToProfile({ profileId: title.id }) : undefined}
      >
        <OBText
          role="heading"
          variant={isInactive ? '10BoldParagraph' : '14BoldParagraph'}
          color={isInactive ? Color.WHITE_50 : Color.WHITE_95_SOLID}
          numberOfLines={1}
        >
          {title.title}
        </OBText>
      </PressableOpacity>
    </Animated.View>
  );
}

const SOURCE = 'player-menu';

/** Leads from the track in focus to its album and its artist, or out of the app. */
function usePlayerMenuSheet() {
  const { t } = useLocalization();
  const { openMoreOptionsSheet, closeMoreOptionsSheet, expandMoreOptionsSheet } = useMoreOptionsSheet();
  const { share } = useShareItem();
  const { debouncedFocusedPlayableItem: track, mainCollaborator: artist } = useMainPlayer();
  const { item } = useGetItemIncludingRelations({
    itemId: track?.itemId,
    itemReleaseId: track?.itemReleaseId,
  });
  const album = item?.albums[0];

  const viewAlbum: MoreOption | null = album?.itemId
    ? {
        name: t('player.menu.viewAlbum'),
        icon: 'album',
        onPress: () =>
          closeMoreOptionsSheet(() =>
            navigateToAlbumItem({ itemId: album.itemId, itemReleaseId: album.itemReleaseId }),
          ),
      }
    : null;
  const viewArtist: MoreOption = {
    name: t('player.menu.viewArtist'),
    icon: 'music',
    onPress: () => {
      if (!artist) return;
      closeMoreOptionsSheet(() => navigateToProfile({ profileId: artist.profileId, isArtist: true }));
    },
  };
  const shareTrack: MoreOption = {
    name: t('player.menu.share'),
    icon: 'share',
    onPress: () => {
      if (!track) return;
      const { itemReleaseId } = track;
      void share({
        item: track,
        deeplinkCampaign: `${SOURCE}-${itemReleaseId}`,
        eventData: { item_release_id: itemReleaseId, type: ResourceType.Track, screen_source: SOURCE },
      });
    },
  };

  return {
    onMenuOpen: () =>
      openMoreOptionsSheet({ options: [...(viewAlbum ? [viewAlbum] : []), viewArtist, shareTrack] }),
    closeMoreOptionsSheet,
    expandMoreOptionsSheet,
  };
}

const styles = StyleSheet.create({ title: { maxWidth: '100%' } });
