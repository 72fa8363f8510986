import type { VideoPlayer } from 'expo-video';

export const startVideo = (player: VideoPlayer, _setIsMuted?: (isMuted: boolean) => void) => player.play();
