import type { VideoPlayer } from 'expo-video';

import { startVideo } from '#/platform/video/startVideo';

interface Wanted {
  isPlaying: boolean;
  isMuted: boolean;
}

export function steerVideo(player: VideoPlayer, { isPlaying, isMuted }: Wanted) {
  player.muted = isMuted;
  if (isPlaying) startVideo(player);
  else player.pause();
}
