import { setAudioModeAsync } from 'expo-audio';

/** Plays in silent mode too, silences other apps, and continues when this one leaves the foreground. */
export const setMusicMode = () =>
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix', shouldPlayInBackground: true });
