import type { VideoPlayer } from 'expo-video';

/**
 * The browser's player drops the promise of `play()`, which rejects unhandled when the video leaves the page
 * before it has begun. So `play()` is called on the elements themselves; the player follows their events.
 */
export function startVideo(player: VideoPlayer, setIsMuted?: (isMuted: boolean) => void) {
  const { _mountedVideos: videos } = player as VideoPlayer & { _mountedVideos?: Set<HTMLVideoElement> };
  // Safari lets a video begin with sound only by a press.
  const handle = ({ name }: Error) => name === 'NotAllowedError' && setIsMuted?.(true);
  if (videos) videos.forEach((video) => void video.play().catch(handle));
  else player.play();
}
