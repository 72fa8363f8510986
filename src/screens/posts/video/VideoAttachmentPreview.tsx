import { useIsFocused } from '@react-navigation/native';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { useSteeredVideo } from '#/components/media/useSteeredVideo';
import { VideoMuteButton } from '#/components/media/VideoMuteButton';
import { VideoPlayerErrorBoundary } from '#/components/media/VideoPlayerErrorBoundary';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { TranslationKey } from '#/localization/translator';
import { Color } from '#/theme/Color';
import { MediaTile, WorkingOverlay } from '../attachments/MediaTile';
import type { VideoAttachment } from './useVideoAttachment';

interface Props {
  attachment: VideoAttachment;
  onRemove(): void;
}

export function VideoAttachmentPreview({ attachment, onRemove }: Props) {
  const { t } = useLocalization();
  const { posterUrl, state, uri } = attachment;
  const label = useVideoProcessingLabel(state !== 'ready');
  return (
    <MediaTile removeLabel={t('labels.removeVideo')} onRemove={onRemove}>
      {posterUrl && <ObluneImage source={posterUrl} transition={300} style={styles.poster} />}
      {state === 'ready' ? (
        <VideoAttachmentPlayer uri={uri} />
      ) : (
        <WorkingOverlay>
          <OBText variant="12RegularParagraph" color={Color.WHITE_70} align="center" style={styles.label}>
            {label}
          </OBText>
        </WorkingOverlay>
      )}
    </MediaTile>
  );
}

/** Plays a local video over and over, without sound at first. */
function VideoAttachmentPlayer({ uri }: { uri: string }) {
  const isFocused = useIsFocused();
  const [isMuted, setIsMuted] = useState(true);
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = true;
    created.allowsExternalPlayback = false;
  });
  useSteeredVideo(player, { isPlaying: isFocused, isMuted, setIsMuted });

  return (
    <VideoPlayerErrorBoundary logMessage="The video of a post could not be played">
      <VideoView
        player={player}
        contentFit="cover"
        surfaceType="textureView"
        nativeControls={false}
        playsInline
        style={styles.surface}
      />
      <VideoMuteButton isMuted={isMuted} onPress={() => setIsMuted(!isMuted)} />
    </VideoPlayerErrorBoundary>
  );
}

const LABELS = [
  'gettingReady',
  'hangTight',
  'syncing',
  'pullingIn',
  'bringingIn',
  'workingOnIt',
  'polishing',
  'makingShine',
  'tuningDetails',
  'finalTouches',
  'almostThere',
  'wrappingUp',
  'nearlyDone',
  'justAboutReady',
  'anySecondNow',
] as const;

const FIRST_AFTER_MS = 6000;
/** Each label stays a little longer than the one before. */
const SLOWER_BY_MS = 500;

/** Changing labels for long waits; none at first. */
function useVideoProcessingLabel(active: boolean): string | null {
  const { t } = useLocalization();
  const [shown, setShown] = useState(-1);
  useEffect(() => {
    const next = shown + 1;
    if (!active || next === LABELS.length) return;
    const timer = setTimeout(() => setShown(next), FIRST_AFTER_MS + SLOWER_BY_MS * next);
    return () => clearTimeout(timer);
  }, [active, shown]);

  const label = active && LABELS[shown];
  return label
    ? t(`addMusicFeedPostStack.videoPreview.processingLabels.${label}` satisfies TranslationKey)
    : null;
}

const styles = StyleSheet.create({
  poster: StyleSheet.absoluteFill,
  label: { position: 'absolute', top: '50%', left: 8, right: 8, marginTop: 20 },
  surface: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
