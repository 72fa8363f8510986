import { createSound, type Sound } from '#/platform/audio';

/** Plays one address at a time: a new one replaces the previous one. */
export class SoundPlayerService {
  private sound: Sound | null = null;
  private soundUrl: string | null = null;
  /** Loaded, and waiting for its turn. */
  private next: { sound: Sound; soundUrl: string; loop: boolean } | null = null;
  private onEndCallback: (() => void) | null = null;

  private load = (soundUrl: string, loop: boolean) =>
    createSound(soundUrl, { loop, onEnd: () => this.pause() });

  /** Preloads a sound, so that it starts at once when its turn comes; `null` releases it. */
  prepare(soundUrl: string | null, loop = false) {
    this.next?.sound.remove();
    this.next = soundUrl === null ? null : { sound: this.load(soundUrl, loop), soundUrl, loop };
  }

  private take(soundUrl: string, loop: boolean) {
    if (this.next?.soundUrl !== soundUrl || this.next.loop !== loop) return null;
    const { sound } = this.next;
    this.next = null;
    return sound;
  }

  /** Resolves once it plays; rejects when it can't be played. */
  async setPlayable(soundUrl: string, loop = false) {
    this.sound?.remove();
    const sound = this.take(soundUrl, loop) ?? this.load(soundUrl, loop);
    this.sound = sound;
    this.soundUrl = soundUrl;
    try {
      await sound.play();
    } catch (error) {
      // Another sound has been requested in the meantime.
      if (this.sound !== sound) return;
      this.soundUrl = null;
      throw error;
    }
  }

  pause() {
    // A headset's button would start one that is only paused, or over.
    this.sound?.remove();
    this.sound = null;
    if (this.soundUrl === null) return;
    this.soundUrl = null;
    this.onEndCallback?.();
  }

  getPlayingUrl() {
    return this.soundUrl;
  }

  /** Called once the sound is over, whether it has ended or was silenced. */
  setOnPlaybackEnded(callback: () => void) {
    this.onEndCallback = callback;
  }

  removeOnPlaybackEnded() {
    this.onEndCallback = null;
  }
}
