import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { StreamingProvider } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { ITunesIcon } from '#/components/music-services/ITunesIcon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBLoadingText } from '#/components/text/OBLoadingText';
import { OBText } from '#/components/text/OBText';
import { useMusicFeedTrack } from '#/hooks/feed/useMusicFeedTrack';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import type { MusicFeedPost, MusicFeedSong } from '#/transformers/feed/types';
import { isAlbumItem } from '#/transformers/item/itemTypes';

interface Props {
  track: MusicFeedSong;
  /** The release that the track is, when it can be had here. */
  item?: MusicFeedPost['item'];
  playerContainerStyle?: StyleProp<ViewStyle>;
}

/** The music of a post: its body leads to the player, its button plays it right here. */
export function MusicFeedPostTrack({ track, item, playerContainerStyle }: Props) {
  const { t } = useLocalization();
  const { trackName, artistName, image, previewUrl, provider } = track;
  const { canOpenPlayer, isPlaying, onPressPlayOrPauseIcon, openPlayer } = useMusicFeedTrack({
    itemId: item?.itemId,
    itemReleaseId: item?.itemReleaseId,
    previewUrl,
  });
  const open = () => {
    if (!isAlbumItem(item)) return openPlayer();
    navigateToAlbumItem({ itemId: item.itemId, itemReleaseId: item.itemReleaseId });
  };
  const isInStore = provider === StreamingProvider.APPLE_MUSIC && !canOpenPlayer;
  const content = (
    <>
      <ObluneImage source={image} style={styles.artwork} />
      <View style={styles.texts}>
        <OBText variant="13RegularTitle" numberOfLines={2}>
          {trackName}
        </OBText>
        <View style={styles.artist}>
          <OBText variant="11RegularTitle" color={Color.WHITE_50} numberOfLines={1} style={styles.shrink}>
            {artistName}
          </OBText>
          {isInStore && <ITunesIcon artist={artistName} trackName={trackName} />}
        </View>
      </View>
      <PressableOpacity
        accessibilityLabel={`${t(isPlaying ? 'labels.pause' : 'labels.play')} ${trackName}`}
        haptic="selection"
        hitSlop={10}
        onPress={onPressPlayOrPauseIcon}
        style={styles.play}
      >
        <Icon name={isPlaying ? 'pause' : 'play'} size={10} color={Color.WHITE_95_SOLID} />
      </PressableOpacity>
    </>
  );
  const style = [styles.row, playerContainerStyle];
  // Inside a disabled row the play button would be disabled too.
  if (!canOpenPlayer) return <View style={style}>{content}</View>;
  return (
    // It holds a button, and buttons can't be nested.
    <PressableOpacity
      role="link"
      accessibilityLabel={`${trackName}, ${artistName}`}
      onPress={open}
      style={style}
    >
      {content}
    </PressableOpacity>
  );
}

export const MusicFeedPostTrackSkeleton = () => (
  <View style={styles.row}>
    <View style={[styles.artwork, styles.noArtwork]} />
    <View style={styles.texts}>
      <OBLoadingText loading width={50} variant="13RegularTitle" />
      <OBLoadingText loading width={100} variant="11RegularTitle" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  artwork: { width: 30, height: 30, borderRadius: 8 },
  noArtwork: { backgroundColor: Color.WHITE_5 },
  texts: { flex: 1, gap: 2 },
  artist: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  play: { padding: 8, borderRadius: 13, backgroundColor: Color.WHITE_10 },
});
