import { StyleSheet, View } from 'react-native';

import { CollectableStateBadge } from '#/components/collectables/CollectableRow';
import { openTrackShare } from '#/components/collectables/openTrackShare';
import { PlayableCollectableListItem } from '#/components/collectables/PlayableCollectableListItem';
import { toReviewedTrack } from '#/components/collectables/toReviewedTrack';
import { useMoreOptionsSheet, type MoreOption } from '#/components/collectables/useMoreOptionsSheet';
import { Artwork } from '#/components/images/Artwork';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useShareItem } from '#/hooks/sharing/useShareItem';
import { navigateToCreateMusicFeedReview } from '#/navigation/navigateTo';
import { useFrame } from '#/platform/frame';
import { PlayerAnalytics } from '#/services/AudioPlayerHandler/PlayerAnalytics';
import { showErrorToast } from '#/services/toast/systemToasts';
import { Color } from '#/theme/Color';
import { ARTWORK_SHADOW } from '#/theme/shadows';
import { formatDate } from '#/transformers/formatting/moments';
import type { AlbumItem, TrackItem } from '#/transformers/item/types';
import { padDigits } from '#/utils/padDigits';
import { TrackMenuButton } from '../TrackMenuButton';
import { AlbumButtons } from './AlbumButtons';
import { useAlbumCollectionPlayerController } from './useAlbumCollectionPlayerController';

/** Of the screen's width. */
export const COVER_SHARE = 0.55;

const review = (track: TrackItem) =>
  navigateToCreateMusicFeedReview({ ...toReviewedTrack(track), source: 'album' });

interface Props {
  album: AlbumItem;
  tracks?: readonly TrackItem[];
  /** Stand above "Share" in the album's menu. */
  menuOptions?: readonly MoreOption[];
}

export function CollectableAlbumList({ album, tracks = [], menuOptions = [] }: Props) {
  const { t } = useLocalization();
  const { width } = useFrame();
  const { share } = useShareItem();
  const { openMoreOptionsSheet, closeMoreOptionsSheet } = useMoreOptionsSheet();
  const player = useAlbumCollectionPlayerController({ collection: tracks });
  const { name, artistName, itemReleaseId } = album;
  const year = formatDate(album.releaseDate, 'yyyy');
  const [firstTrack] = tracks;

  const play = async (index?: number) => {
    if (player.isOfflineMode) return showErrorToast(t('library.errors.playAlbumOffline'));
    await player.playOrPause({ index });
    PlayerAnalytics.fireAlbumPlayedEvent(itemReleaseId);
  };

  const shareAlbum = () =>
    share({
      item: { ...album, description: t('album.shareDescription', { albumName: name, artistName }) },
      deeplinkCampaign: 'item_share_Album',
      eventData: { item_release_id: itemReleaseId, type: 'Album', screen_source: 'album' },
    });

  const openAlbumMenu = () =>
    openMoreOptionsSheet({
      options: [
        ...menuOptions,
        {
          name: t('common.share'),
          icon: 'share',
          onPress: () => closeMoreOptionsSheet(() => void shareAlbum()),
        },
      ],
    });
  const openTrackMenu = (track: TrackItem) =>
    openMoreOptionsSheet({
      options: [
        {
          name: t('common.share'),
          icon: 'sendMessage',
          onPress: () => closeMoreOptionsSheet(() => openTrackShare(track, 'album')),
        },
        {
          name: t('common.review'),
          icon: 'edit',
          onPress: () => closeMoreOptionsSheet(() => review(track)),
        },
      ],
    });

  return (
    <View style={styles.album}>
      <View style={styles.cover}>
        <Artwork uri={album.artwork} imageSize={Math.round(width * COVER_SHARE)} radius={12} />
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <CollectableStateBadge state={album.state} />
          <WithExplicitIcon isExplicit={album.explicit}>
            <OBText role="heading" variant="16BoldTitle" align="center" style={styles.shrink}>
              {name}
            </OBText>
          </WithExplicitIcon>
        </View>
        <OBText variant="16BoldTitle" align="center" color={Color.WHITE_50}>
          {artistName}
        </OBText>
        {!!year && (
          <OBText variant="14RegularParagraph" color={Color.WHITE_50}>
            {t('album.year', { year })}
          </OBText>
        )}
      </View>
      <AlbumButtons
        album={album}
        isListPlaying={player.isListPlaying}
        onMenuPress={openAlbumMenu}
        onPlayPause={firstTrack && (() => void play())}
        onReviewPress={firstTrack && (() => review(firstTrack))}
      />
      {firstTrack ? (
        <View style={styles.tracks}>
          {tracks.map((track, index) => (
            <PlayableCollectableListItem
              key={`collectable-collection-${track.itemReleaseId}`}
              item={track}
              play={() => play(index)}
              playingStatus={player.listPlayingIndex === index ? 'playing' : undefined}
              leading={
                <OBText variant="14BoldParagraph" style={styles.number}>
                  {padDigits(index + 1)}
                </OBText>
              }
              trailing={<TrackMenuButton name={track.name} onPress={() => openTrackMenu(track)} />}
            />
          ))}
        </View>
      ) : (
        <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
          {t('album.tracksNotAvailable')}
        </OBText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  album: { alignItems: 'center' },
  texts: { alignSelf: 'stretch', alignItems: 'center', gap: 6 },
  cover: { marginBottom: 32, borderRadius: 12, ...ARTWORK_SHADOW },
  title: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1, minWidth: 0 },
  tracks: { alignSelf: 'stretch', gap: 12 },
  number: { minWidth: 18, fontVariant: ['tabular-nums'] },
});
