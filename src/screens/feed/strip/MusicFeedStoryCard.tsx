import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBFastText } from '#/components/text/OBFastText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import {
  hasSeenAllStories,
  type StoryAuthor,
  type StoryTrack,
} from '#/transformers/feed/transformMusicFeedStories';
import { NamedCard, NameShade, storyCard } from './storyCard';

/** Enough to guess at, and no more. */
const PORTRAIT_BLUR = 4;
const ART_BLUR = 6;

interface Props {
  author: StoryAuthor;
  /** Shows that there is something, but not what. */
  isLocked: boolean;
  onPress(): void;
}

export function MusicFeedStoryCard({ author, isLocked, onPress }: Props) {
  const { t } = useLocalization();
  const isViewed = !isLocked && hasSeenAllStories(author);
  return (
    <PressableOpacity
      accessibilityLabel={isViewed ? `${author.name}, ${t('musicFeed.storyCard.viewed')}` : author.name}
      haptic="selection"
      onPress={onPress}
      style={[storyCard.card, styles.card]}
    >
      <View collapsable={false} style={[styles.fill, isViewed && styles.viewed]}>
        <ObluneImage
          source={author.avatarUrl || null}
          optimizedSize="xs"
          {...(isLocked && { blurRadius: PORTRAIT_BLUR })}
          style={[storyCard.portrait, styles.portrait]}
        />
        <NameShade />
        <NamedCard name={author.name}>
          <AlbumArt track={author.tracks[0]} isLocked={isLocked} />
        </NamedCard>
      </View>
      {isViewed && (
        <View style={styles.label}>
          <OBFastText variant="13RegularTitle">{t('musicFeed.storyCard.viewed')}</OBFastText>
        </View>
      )}
    </PressableOpacity>
  );
}

const AlbumArt = ({ track, isLocked }: { track?: StoryTrack; isLocked: boolean }) => (
  <View style={styles.tile}>
    {track?.albumArtUrl ? (
      <ObluneImage
        source={track.albumArtUrl}
        {...(isLocked && { blurRadius: ART_BLUR })}
        style={styles.art}
      />
    ) : (
      <View style={[styles.art, { backgroundColor: track?.backgroundColor }]} />
    )}
    {isLocked && (
      <View style={styles.cover}>
        <Icon name="lock" size={24} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: Color.BLACK_81_SOLID },
  fill: StyleSheet.absoluteFill,
  viewed: { opacity: 0.2 },
  portrait: { opacity: 0.8 },
  tile: {
    width: 48,
    height: 48,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Color.WHITE_10,
  },
  art: { width: 46, height: 46, borderRadius: 7 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK_50,
  },
  label: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
