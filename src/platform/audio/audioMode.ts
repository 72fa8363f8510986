import { setAudioModeAsync, type InterruptionMode } from 'expo-audio';

let present: InterruptionMode | null = null;
let change = Promise.resolve();

/**
 * Plays in silent mode too, silences other apps, and continues when this one leaves the foreground. The others go on after
 * a sound, but not after music: they would do so whenever it pauses, and for a moment between two tracks.
 * `then` is called once Android knows.
 */
export function setAudioMode(isMusic: boolean, then = () => {}) {
  const interruptionMode = isMusic ? 'doNotMixPersistent' : 'doNotMix';
  if (interruptionMode !== present) {
    present = interruptionMode;
    const mode = { playsInSilentMode: true, interruptionMode, shouldPlayInBackground: true } as const;
    // Without it everything still plays, only not in silent mode.
    change = setAudioModeAsync(mode).catch(() => {});
  }
  void change.then(then);
}
