import { randomUUID } from 'node:crypto';

import type { Device } from '../Device';
import { later } from '../timers';
import { SharedObject } from './objects';

const LOADING_MS = 40;

type State = 'idle' | 'buffering' | 'ready' | 'ended';

/** Emits the events of ExoPlayer and expo-audio, in their order. */
export function createAudio({ world, timers, network }: Device) {
  let mode = '';
  /** The mode in which the sound was taken from other apps. */
  let held = '';
  /** Whatever changes, Android gives the sound back before it takes it anew. */
  function shareSound() {
    const wanted = world.players.some(({ playing }) => playing) ? mode : '';
    if (wanted === held) return;
    held = wanted;
    if (world.otherMusic === 'waits') world.otherMusic = 'plays';
    if (wanted && world.otherMusic === 'plays') {
      world.otherMusic = wanted === 'doNotMixPersistent' ? 'stopped' : 'waits';
    }
  }

  class AudioPlayer extends SharedObject {
    id = randomUUID();
    source?: string;
    loop = false;
    muted = false;
    volume = 1;
    position = 0;
    #state: State = 'idle';
    #length = 0;
    #wantsToPlay = false;
    /** What it said of itself last, before it began to load. */
    #saidPlaying = false;
    #timer: number;

    constructor(source: { uri: string } | null, updateInterval: number) {
      super();
      world.players.push(this);
      this.#timer = timers.setInterval(() => this.#goOn(updateInterval / 1000), updateInterval);
      if (source) this.#load(source.uri);
    }
    get playing() {
      return this.#state === 'ready' && this.#wantsToPlay;
    }
    get paused() {
      return !this.playing;
    }
    get isLoaded() {
      return this.#state === 'ready';
    }
    get isBuffering() {
      return this.#state === 'buffering';
    }
    get currentTime() {
      return this.position;
    }
    get duration() {
      return this.#length;
    }
    get currentStatus() {
      const playing = this.isBuffering ? this.#saidPlaying : this.playing;
      return {
        id: this.id,
        currentTime: this.position,
        playbackState: this.#state,
        timeControlStatus: playing ? 'playing' : 'paused',
        reasonForWaitingToPlay: null,
        mute: this.muted,
        duration: this.#length,
        playing,
        loop: this.loop,
        didJustFinish: false,
        isLoaded: this.#state === 'ended' || this.isLoaded,
        playbackRate: 1,
        isBuffering: this.isBuffering,
        error: null,
      };
    }
    #tell(extra?: object) {
      shareSound();
      const status = { ...this.currentStatus, ...extra };
      later(() => this.emit('playbackStatusUpdate', status));
    }
    #enter(state: State, extra?: object) {
      this.#state = state;
      this.#tell({ playbackState: state, ...extra });
    }
    #goOn(seconds: number) {
      if (!this.playing) return;
      this.position += seconds;
      if (this.position < this.#length) this.#tell();
      else if (this.loop) this.position = 0;
      else {
        this.position = this.#length;
        this.#saidPlaying = false;
        this.#enter('ended', { didJustFinish: true, playing: false });
      }
    }
    #load(uri: string) {
      this.source = uri;
      this.position = 0;
      this.#length = 0;
      this.#enter('buffering');
      timers.setTimeout(() => void this.#loaded(uri), LOADING_MS);
    }
    async #loaded(uri: string) {
      const error = await network.findFault(uri);
      if (this.source !== uri || this.isReleased) return;
      if (error) {
        this.#state = 'idle';
        this.#tell({ error });
        // What follows no longer speaks of it.
        return this.#tell();
      }
      this.#length = world.trackLength;
      this.#enter('ready');
      this.#tellPlaying();
    }
    #tellPlaying() {
      if (this.#state !== 'ended' && !this.isBuffering) this.#saidPlaying = this.playing;
      this.#tell({ playing: this.playing });
    }
    #want(isPlaying: boolean) {
      const before = this.playing;
      this.#wantsToPlay = isPlaying;
      if (this.playing !== before) this.#tellPlaying();
    }
    play() {
      this.#want(true);
    }
    pause() {
      this.#want(false);
    }
    replace(source: { uri: string } | null) {
      if (source) return this.#load(source.uri);
      this.source = undefined;
      this.pause();
      this.#enter('ended', { didJustFinish: true, playing: false });
    }
    async seekTo(seconds: number) {
      this.position = seconds;
      if (this.#state === 'ended') this.#enter('ready');
      this.#tell();
    }
    setActiveForLockScreen(isActive: boolean, metadata: { title: string }) {
      world.lockScreen = isActive ? metadata : null;
    }
    updateLockScreenMetadata(metadata: { title: string }) {
      if (world.lockScreen) world.lockScreen = metadata;
    }
    clearLockScreenControls() {
      world.lockScreen = null;
    }
    remove() {}
    override release() {
      this.#wantsToPlay = false;
      timers.clearInterval(this.#timer);
      world.players = world.players.filter((one) => one !== this);
      shareSound();
      super.release();
    }
  }

  const setAudioModeAsync = async ({ interruptionMode }: { interruptionMode: string }) => {
    mode = interruptionMode;
    shareSound();
  };
  return { modules: { ExpoAudio: { setAudioModeAsync } }, classes: { AudioPlayer } };
}
