import type { AudioPlayer } from 'expo-audio';

/**
 * The browser's player drops the promise of a start. It fails once more, outside of any call, when the source fails
 * or gives way to another, so the start is made on the element itself; the player follows its events.
 */
export function startPlayer(player: AudioPlayer) {
  const { media } = player as AudioPlayer & { media?: HTMLMediaElement };
  if (media) media.play().catch(() => {});
  else player.play();
}
