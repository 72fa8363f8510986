import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { RepeatedLinesAnimation } from '#/components/effects/RepeatedLinesAnimation';
import { DSP_IMAGE_BLUR_RADIUS } from '#/components/music-services/dspProviderUi';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { usePlayableCollectableDownloadState } from '#/hooks/collectables/useItemReleasesDownloads';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { PlayerItemStatusInPlayer } from '#/states/Player/playbackAtoms';
import { Color } from '#/theme/Color';
import { formatDate } from '#/transformers/formatting/moments';
import type { AnyItem } from '#/transformers/item/types';
import {
  CollectableContainer,
  CollectableDescription,
  CollectableImage,
  CollectableImageSkeleton,
  CollectableTitle,
} from './CollectableRow';
import { DownloadProgressIcon } from './DownloadProgressIcon';

const BAR_COLORS = { active: Color.WHITE_95_SOLID, inactive: Color.WHITE_95_SOLID };

interface Props<Item> {
  item: Item;
  play(item: Item): unknown;
  leading?: ReactNode;
  /** After it; pressing it doesn't press the row. */
  trailing?: ReactNode;
  titleTrailing?: ReactNode;
  onLongPress?(item: Item): void;
  isBlurred?: boolean;
  /** The row shows the release's year in place of its artist. */
  viewAs?: 'release';
  /** For a list that knows better than the player which of its rows plays. */
  playingStatus?: 'playing';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A release in a list, played by a tap. The one that the player holds shows three bars. */
export function PlayableCollectableListItem<Item extends AnyItem>({
  item,
  play,
  leading,
  trailing,
  titleTrailing,
  onLongPress,
  isBlurred = false,
  viewAs,
  playingStatus,
  disabled,
  style,
}: Props<Item>) {
  const { t } = useLocalization();
  const { downloadState } = usePlayableCollectableDownloadState(item);
  const { artwork, resource, artistName, releaseDate } = item;
  const isAlbum = resource === ResourceType.Album;
  const year = formatDate(releaseDate, 'yyyy');
  const released = isAlbum && year ? t('album.year', { year }) : year;
  const made = isAlbum ? t('album.label', { artistName }) : artistName;

  return (
    <CollectableContainer
      leading={leading}
      trailing={trailing}
      disabled={disabled}
      holdsButton={!!titleTrailing}
      label={isBlurred ? t('inviteFriendsSheet.streamUnlock.title') : undefined}
      onPress={() => void play(item)}
      onLongPress={isBlurred || !onLongPress ? undefined : () => onLongPress(item)}
      style={style}
    >
      <CollectableImage
        artwork={artwork}
        resource={resource}
        blurRadius={isBlurred ? DSP_IMAGE_BLUR_RADIUS : undefined}
      />
      <View style={styles.texts}>
        <PlayableCollectableTitle
          item={item}
          playingStatus={playingStatus}
          trailing={titleTrailing}
          isBlurred={isBlurred}
        />
        <CollectableDescription
          item={item}
          isBlurred={isBlurred}
          label={viewAs === 'release' ? released : made}
          leading={downloadState && <DownloadProgressIcon {...downloadState} />}
        />
      </View>
    </CollectableContainer>
  );
}

interface TitleProps {
  item: AnyItem;
  playingStatus?: 'playing';
  trailing?: ReactNode;
  isBlurred?: boolean;
}

function PlayableCollectableTitle({ item, playingStatus, trailing, isBlurred }: TitleProps) {
  // oxlint-disable-next-line react/capitalized-calls -- it makes an atom, not an element
  const status = useAtomValue(PlayerItemStatusInPlayer(item));
  return (
    <CollectableTitle item={item} trailing={trailing} isBlurred={isBlurred}>
      <PlayingStatusVisualizer
        isFocus={status !== 'inactive'}
        isPlaying={playingStatus === 'playing' || status === 'playing'}
        colors={BAR_COLORS}
        style={styles.bars}
      />
    </CollectableTitle>
  );
}

interface PlayingStatusVisualizerProps {
  /** The player holds the item. */
  isFocus: boolean;
  isPlaying: boolean;
  colors: { active: string; inactive: string };
  style?: StyleProp<ViewStyle>;
}

function PlayingStatusVisualizer({ isFocus, isPlaying, colors, style }: PlayingStatusVisualizerProps) {
  if (!isFocus) return null;
  return (
    <Appearing style={style}>
      <RepeatedLinesAnimation isAnimated={isPlaying} isActive={isFocus} colors={colors} />
    </Appearing>
  );
}

export const PlayableCollectableListItemSkeleton = ({
  resource = ResourceType.Track,
}: {
  resource?: ResourceType;
}) => (
  <View style={styles.skeleton}>
    <CollectableImageSkeleton resource={resource} />
    <View style={styles.skeletonTexts}>
      <Skeleton width={160} height={14} />
      <Skeleton width={100} height={12} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  // The row stays as high as without them.
  bars: {
    marginTop: -4,
    marginRight: 8,
    transform: [{ translateY: -2 }],
  },
  skeleton: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  skeletonTexts: { gap: 6 },
});
