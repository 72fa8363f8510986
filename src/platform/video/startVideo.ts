import type { VideoPlayer } from 'expo-video';

export const startVideo = (player: VideoPlayer) => player.play();
