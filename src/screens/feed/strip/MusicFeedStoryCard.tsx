import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { DSP_IMAGE_BLUR_RADIUS } from '#/components/music-services/dspProviderUi';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBFastText } from '#/components/text/OBFastText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import {
  hasSeenAllStories,
  type StoryAuthor,
  type StoryTrack,
} from '#/transformers/feed/transformMusicFeedStories';
import { NameShade } from './NameShade';
import { storyCard } from './storyCard';

interface Props {
  author: StoryAuthor;
  /** Shows that there is something, but not what. */
  isLocked: boolean;
  onPress(): void;
}

export function MusicFeedStoryCard({ author, isLocked, onPress }: Props) {
  const { t } = useLocalization();
  const isViewed = !isLocked && hasSeenAllStories(author);
  const blurRadius = isLocked ? DSP_IMAGE_BLUR_RADIUS : undefined;
  return (
    <PressableOpacity
      accessibilityLabel={isViewed ? `${author.name}, ${t('musicFeed.storyCard.viewed')}` : author.name}
      haptic="selection"
      onPress={onPress}
      style={[storyCard.card, styles.card]}
    >
      <View style={[styles.fill, isViewed && styles.viewed]}>
        <ObluneImage
          source={author.avatarUrl || null}
          optimizedSize="xs"
          {...(blurRadius && { blurRadius })}
          style={styles.portrait}
        />
        {!isLocked && <NameShade />}
        <View style={[styles.content, isLocked && styles.lockedContent]}>
          <OBFastText variant="13BoldTitle" numberOfLines={1} style={styles.name}>
            {author.name}
          </OBFastText>
          <AlbumArt track={author.tracks[0]} isLocked={isLocked} />
        </View>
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
        {...(isLocked && { blurRadius: DSP_IMAGE_BLUR_RADIUS })}
        style={styles.art}
      />
    ) : (
      <View style={[styles.art, { backgroundColor: track?.backgroundColor }]} />
    )}
    {isLocked && (
      <View style={styles.cover}>
        <View style={styles.question}>
          <OBFastText variant="13RegularTitle">🎧</OBFastText>
          <OBFastText variant="13BoldTitle">??</OBFastText>
        </View>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: Color.BLACK_81_SOLID },
  fill: StyleSheet.absoluteFill,
  viewed: { opacity: 0.2 },
  portrait: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.8 },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    padding: SPACING_HORIZONTAL[8],
    paddingTop: SPACING_VERTICAL[12],
  },
  lockedContent: { backgroundColor: Color.WHITE_10 },
  name: { marginHorizontal: 2 },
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
    backgroundColor: Color.WHITE_10,
  },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 1,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 16,
    backgroundColor: Color.BLACK_40,
  },
  label: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
