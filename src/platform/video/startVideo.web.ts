import type { VideoPlayer } from 'expo-video';

/**
 * The browser's player drops the promise of `play()`, which rejects unhandled when the video leaves the page
 * before it has begun. So `play()` is called on the elements themselves; the player follows their events.
 */
export function startVideo(player: VideoPlayer) {
  const { _mountedVideos: videos } = player as VideoPlayer & { _mountedVideos?: Set<HTMLVideoElement> };
  if (videos) videos.forEach((video) => void video.play().catch((error) => startSilently(video, error)));
  else player.play();
}

/** Safari lets a video begin with sound only by a press. */
function startSilently(video: HTMLVideoElement, { name }: Error) {
  if (name !== 'NotAllowedError') return;
  video.muted = true;
  video.play().catch(() => {});
}
