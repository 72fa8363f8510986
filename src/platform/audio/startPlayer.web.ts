import type { AudioPlayer } from 'expo-audio';

/**
 * The browser's player drops the promise of `play()`, so a failed or replaced source would cause an unhandled
 * rejection. So `play()` is called on the element itself; the player follows its events.
 */
export function startPlayer(player: AudioPlayer) {
  const { media } = player as AudioPlayer & { media?: HTMLMediaElement };
  if (media) media.play().catch(() => {});
  else player.play();
}
