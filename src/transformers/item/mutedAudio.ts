import { Asset } from 'expo-asset';

const BACKEND_MUTED_FILE = 'muted-audio.mp3';

const mutedClip = Asset.fromModule(require('#/assets/sounds/muted.mp3'));

/** Played in place of a track that has nothing to play. */
export const LOCAL_MUTED_AUDIO_URL = mutedClip.localUri ?? mutedClip.uri;
export const LOCAL_MUTED_AUDIO_DURATION = 5;

export const isBackendMutedUrl = (url: string | null | undefined) =>
  Boolean(url?.includes(BACKEND_MUTED_FILE));
