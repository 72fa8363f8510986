import { useVideoPlayer, VideoView } from 'expo-video';
import { useAtom } from 'jotai';
import { useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { useSteeredVideo } from '#/components/media/useSteeredVideo';
import { VideoMuteButton } from '#/components/media/VideoMuteButton';
import { VideoPlayerErrorBoundary } from '#/components/media/VideoPlayerErrorBoundary';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useFeedVideoElection } from '#/hooks/feed/useFeedVideoElection';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { withSystemScreen } from '#/platform/systemScreen';
import { FeedVideoMutedAtom } from '#/states/Feed/feedAtoms';
import { Color } from '#/theme/Color';
import type { FeedPostVideo } from '#/transformers/feed/types';

/** A post's video: its poster until the list elects it. Most are passed by, so the player comes with the first play. */
export function MusicFeedItemVideo({ video }: { video: FeedPostVideo }) {
  const { t } = useLocalization();
  const { isActive, hasPlayer, elect, containerRef } = useFeedVideoElection(video.url);
  const [isMuted, setIsMuted] = useAtom(FeedVideoMutedAtom);
  const videoViewRef = useRef<VideoView>(null);
  // By its address, since the list reuses this view for other posts.
  const enterFullscreenOnReadyRef = useRef<string | null>(null);

  // On Android that is a screen apart from the app's.
  const enterFullscreen = () => void withSystemScreen(async () => videoViewRef.current?.enterFullscreen());
  const open = () => {
    if (isActive) return enterFullscreen();
    enterFullscreenOnReadyRef.current = video.url;
    elect();
  };
  const openIfWanted = () => {
    if (enterFullscreenOnReadyRef.current === video.url) enterFullscreen();
    enterFullscreenOnReadyRef.current = null;
  };
  const toggleSound = () => {
    setIsMuted(!isMuted);
    if (!isActive) elect();
  };

  return (
    <View ref={containerRef} collapsable={false} style={styles.tile}>
      <PressableOpacity
        testID="feed-item-video"
        accessibilityLabel={t('labels.fullScreenVideo')}
        onPress={open}
        style={styles.fill}
      >
        {video.posterUrl && <ObluneImage source={video.posterUrl} optimizedSize="sm" style={styles.fill} />}
        {hasPlayer && (
          <View pointerEvents="none" style={styles.fill}>
            <MusicFeedItemVideoPlayer
              key={video.url}
              url={video.url}
              isActive={isActive}
              videoViewRef={videoViewRef}
              onFirstFrame={openIfWanted}
            />
          </View>
        )}
      </PressableOpacity>
      <VideoMuteButton testID="feed-item-video-mute" isMuted={isMuted} onPress={toggleSound} />
    </View>
  );
}

const MOST_BUFFERED = 16 * 1024 * 1024;

interface PlayerProps {
  url: string;
  isActive: boolean;
  videoViewRef: RefObject<VideoView | null>;
  onFirstFrame(): void;
}

function MusicFeedItemVideoPlayer({ url, isActive, videoViewRef, onFirstFrame }: PlayerProps) {
  const [isMuted, setIsMuted] = useAtom(FeedVideoMutedAtom);
  const [hasFrame, setHasFrame] = useState(false);
  const [isFullscreen, setIsFullscreen] = useState(false);
  // The view has gone, and tells no more of its end.
  if (isFullscreen && !isActive) setIsFullscreen(false);
  // Without a cache Android fetches the file anew for every round.
  const player = useVideoPlayer({ uri: url, useCaching: true }, (created) => {
    created.loop = true;
    created.muted = isMuted;
    created.audioMixingMode = 'mixWithOthers';
    created.allowsExternalPlayback = false;
    // Android holds up to 140 MB of a video in the app's own memory, of which a phone allows it 190.
    created.bufferOptions = { maxBufferBytes: MOST_BUFFERED };
  });
  useSteeredVideo(player, { isPlaying: isActive, isMuted, setIsMuted, isFullscreen });

  if (!isActive) return null;
  return (
    <VideoPlayerErrorBoundary logMessage="Feed video player failed to bind">
      <VideoView
        ref={videoViewRef}
        player={player}
        contentFit={isFullscreen ? 'contain' : 'cover'}
        surfaceType="textureView"
        allowsPictureInPicture
        nativeControls={isFullscreen}
        playsInline
        style={[styles.surface, { opacity: hasFrame ? 1 : 0 }]}
        onFirstFrameRender={() => {
          setHasFrame(true);
          onFirstFrame();
        }}
        onFullscreenEnter={() => setIsFullscreen(true)}
        onFullscreenExit={() => setIsFullscreen(false)}
      />
    </VideoPlayerErrorBoundary>
  );
}

const styles = StyleSheet.create({
  tile: { width: 218, height: 244, borderRadius: 16, overflow: 'hidden', backgroundColor: Color.BLACK_60 },
  fill: StyleSheet.absoluteFill,
  surface: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
