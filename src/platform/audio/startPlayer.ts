import type { AudioPlayer } from 'expo-audio';

export const startPlayer = (player: AudioPlayer) => player.play();
