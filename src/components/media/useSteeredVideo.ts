import type { VideoPlayer } from 'expo-video';
import { useEffect } from 'react';

import { useIsInFront } from '#/hooks/app-state/useAppState';
import { startVideo } from '#/platform/video/startVideo';

interface Wanted {
  isPlaying: boolean;
  isMuted: boolean;
  /** Called when the browser refuses the sound; must stay the same function. */
  setIsMuted?(isMuted: boolean): void;
  /** On Android that is a screen apart from the app's, which is in the background meanwhile. */
  isFullscreen?: boolean;
}

/**
 * Lets a video play while the app is in front. Android pauses those of an app that is left, except one that still
 * loads, and starts none of them again.
 */
export function useSteeredVideo(
  player: VideoPlayer,
  { isPlaying, isMuted, setIsMuted, isFullscreen = false }: Wanted,
) {
  const isInFront = useIsInFront();
  // The browser's player can start only what is already on the page.
  useEffect(
    () => steer(player, isPlaying && (isInFront || isFullscreen), isMuted, setIsMuted),
    [player, isPlaying, isMuted, setIsMuted, isInFront, isFullscreen],
  );
}

function steer(player: VideoPlayer, isPlaying: boolean, isMuted: boolean, setIsMuted: Wanted['setIsMuted']) {
  const isHeard = isPlaying && !isMuted;
  // Otherwise headphones' buttons would start one that is paused, also in the background.
  player.muted = !isHeard;
  if (isPlaying) startVideo(player, setIsMuted);
  else player.pause();
}
