import { useVideoPlayer, VideoView, type VideoSource, type VideoViewProps } from 'expo-video';
import { useEffect } from 'react';

import { useReducedMotion } from '#/platform/reduced-motion';
import { startVideo } from '#/platform/video/startVideo';
import { useVideoResumed } from './useVideoResumed';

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
  // The browser's player can start only what is already on the page.
  useEffect(() => {
    if (isStill) player.pause();
    else startVideo(player);
  }, [player, isStill]);
  useVideoResumed(player, !isStill);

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
