import type { AudioPlayer } from 'expo-audio';

/**
 * Safari lets one track follow another by itself only in the element that a press has started, and the player
 * would take a new one for each.
 */
export function loadTrack(player: AudioPlayer, url: string) {
  const own = player as AudioPlayer & { media?: HTMLMediaElement; loaded: boolean };
  if (!own.media) return player.replace(url);
  own.loaded = false;
  own.media.src = url;
  // A place sought before the previous track had loaded would count for this one.
  own.media.currentTime = 0;
}
