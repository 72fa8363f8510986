import { Asset } from 'expo-asset';

const BACKEND_MUTED_FILE = 'muted-audio.mp3';

export const LOCAL_MUTED_AUDIO_DURATION = 5;

let localUrl: string | undefined;

/** The clip that is played in place of a track that has nothing to play. */
export function getLocalMutedAudioUrl() {
  if (!localUrl) {
    const clip = Asset.fromModule(require('#/assets/sounds/muted.mp3'));
    localUrl = clip.localUri ?? clip.uri;
  }
  return localUrl;
}

export const isBackendMutedUrl = (url: string | null | undefined) =>
  Boolean(url?.includes(BACKEND_MUTED_FILE));
