import { setAudioModeAsync } from 'expo-audio';

/** Sounds in silent mode too, silences other apps, and goes on when this one leaves the foreground. */
export const setMusicMode = () =>
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix', shouldPlayInBackground: true });
