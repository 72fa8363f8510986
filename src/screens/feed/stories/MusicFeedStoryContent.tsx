import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { DspBadgeIcon } from '#/components/music-services/DspBadgeIcon';
import { DSP_IMAGE_BLUR_RADIUS } from '#/components/music-services/dspProviderUi';
import { OBBlurredText } from '#/components/text/OBBlurredText';
import { Color } from '#/theme/Color';
import { ARTWORK_SHADOW } from '#/theme/shadows';
import type { StoryTrack } from '#/transformers/feed/transformMusicFeedStories';
import { albumArtSize } from './albumArt';
import { useStoriesItem } from './storiesContexts';

/** Keeps the service's logo in the line of the title's last word. */
const WORD_JOINER = '\u2060';

/** A picture that never loads must not pause the story for ever. */
const LONGEST_WAIT_MS = 3000;

/** Pauses the story until its picture is there. Returns the function to call when it has loaded or failed. */
function useWaitForArtwork(hasArtwork: boolean) {
  const { setMediaLoading } = useStoriesItem();
  const [isLoading, setIsLoading] = useState(hasArtwork);
  const stopWaiting = () => setIsLoading(false);

  useEffect(() => {
    setMediaLoading(isLoading);
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLoading(false), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLoading, setMediaLoading]);

  return stopWaiting;
}

interface Props {
  track: StoryTrack;
  isBlurred: boolean;
}

export function MusicFeedStoryContent({ track, isBlurred }: Props) {
  const stopWaiting = useWaitForArtwork(track.albumArtUrl !== '');
  const size = albumArtSize(isBlurred);
  return (
    <View style={styles.content}>
      <ObluneImage
        source={track.albumArtUrl || null}
        optimizedSize={size}
        transition={0}
        // Otherwise browsers load the next person's only once it turns into view.
        loading="eager"
        blurRadius={isBlurred ? DSP_IMAGE_BLUR_RADIUS : 0}
        onLoad={stopWaiting}
        onError={stopWaiting}
        style={[styles.artwork, { height: size }]}
      />
      <OBBlurredText
        variant="20BoldTitle"
        align="center"
        numberOfLines={2}
        isBlurred={isBlurred}
        style={styles.text}
      >
        <Text>{track.title}</Text>
        {track.provider && (
          <>
            {WORD_JOINER}
            <DspBadgeIcon
              provider={track.provider}
              providerItemId={track.providerItemId}
              size={12}
              disabled={isBlurred}
              style={styles.badge}
            />
          </>
        )}
      </OBBlurredText>
      <OBBlurredText
        variant="16RegularParagraph"
        color={Color.WHITE_50}
        align="center"
        numberOfLines={1}
        isBlurred={isBlurred}
        style={styles.text}
      >
        {track.artist}
      </OBBlurredText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, minHeight: 0, alignSelf: 'stretch', alignItems: 'center', gap: 24 },
  // Gives way to large letters on a low screen.
  artwork: {
    flexShrink: 1,
    aspectRatio: 1,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
    ...ARTWORK_SHADOW,
  },
  text: { maxWidth: '100%' },
  badge: { paddingLeft: 8 },
});
