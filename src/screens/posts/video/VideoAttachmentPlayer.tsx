import { useIsFocused } from '@react-navigation/native';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { steerVideo } from '#/components/media/steerVideo';
import { VideoMuteButton } from '#/components/media/VideoMuteButton';
import { VideoPlayerErrorBoundary } from '#/components/media/VideoPlayerErrorBoundary';

/** Plays a local video over and over, without sound at first. */
export function VideoAttachmentPlayer({ uri }: { uri: string }) {
  const isFocused = useIsFocused();
  const [isMuted, setIsMuted] = useState(true);
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = true;
    created.allowsExternalPlayback = false;
  });
  useEffect(() => steerVideo(player, { isPlaying: isFocused, isMuted }), [player, isFocused, isMuted]);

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

const styles = StyleSheet.create({ surface: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
