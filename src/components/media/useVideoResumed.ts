import type { VideoPlayer } from 'expo-video';

import { useAppReopened } from '#/hooks/app-state/useAppState';
import { startVideo } from '#/platform/video/startVideo';

/** Android pauses the videos of an app that is left, and doesn't start them again. */
export function useVideoResumed(player: VideoPlayer, isWanted: boolean) {
  useAppReopened(() => {
    if (isWanted) startVideo(player);
  });
}
