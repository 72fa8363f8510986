import type { AudioPlayer } from 'expo-audio';

export const loadTrack = (player: AudioPlayer, url: string) => player.replace(url);
