import { useVideoPlayer, VideoView, type VideoSource, type VideoViewProps } from 'expo-video';

import { useReducedMotion } from '#/platform/reduced-motion';
import { useSteeredVideo } from './useSteeredVideo';

interface Props extends Pick<VideoViewProps, 'contentFit' | 'style'> {
  source: VideoSource;
}

/** A silent video for decoration, played over and over. With reduced motion, only its first frame is shown. */
export function LoopingVideo({ source, contentFit, style }: Props) {
  const isStill = useReducedMotion();
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.muted = true;
    created.allowsExternalPlayback = false;
    // The phone may go to sleep in front of it.
    created.keepScreenOnWhilePlaying = false;
  });
  useSteeredVideo(player, { isPlaying: !isStill, isMuted: true });

  return (
    <VideoView
      aria-hidden
      player={player}
      contentFit={contentFit}
      nativeControls={false}
      // The other surface type is black until the first frame, and lags behind when the screen moves.
      surfaceType="textureView"
      playsInline
      pointerEvents="none"
      style={style}
    />
  );
}
