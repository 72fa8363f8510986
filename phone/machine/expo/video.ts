import type { Device } from '../Device';
import { later } from '../timers';
import { SharedObject } from './objects';

const LOADING_MS = 40;
const STEP_MS = 100;

type Status = 'idle' | 'loading' | 'readyToPlay' | 'error';
type Source = string | { uri?: string } | null;

const addressOf = (source: Source) => (typeof source === 'string' ? source : source?.uri);

export function createVideoPlayer({ world, timers, network }: Device) {
  return class VideoPlayer extends SharedObject {
    source?: string;
    loop = false;
    playbackRate = 1;
    timeUpdateEventInterval = 0;
    bufferedPosition = 0;
    duration = 0;
    status: Status = 'idle';
    #position = 0;
    #muted = false;
    #volume = 1;
    #playing = false;
    #sinceUpdate = 0;
    #timer = timers.setInterval(() => this.#goOn(STEP_MS / 1000), STEP_MS);

    constructor(source: Source) {
      super();
      world.videos.push(this);
      this.#load(source);
    }
    get playing() {
      return this.#playing && this.status === 'readyToPlay';
    }
    get position() {
      return this.#position;
    }
    get currentTime() {
      return this.#position;
    }
    set currentTime(seconds) {
      this.#position = seconds;
    }
    get muted() {
      return this.#muted;
    }
    set muted(muted) {
      const oldMuted = this.#muted;
      this.#muted = muted;
      if (muted !== oldMuted) this.#tell('mutedChange', { muted, oldMuted });
    }
    get volume() {
      return this.#volume;
    }
    set volume(volume) {
      const oldVolume = this.#volume;
      this.#volume = volume;
      if (volume !== oldVolume) this.#tell('volumeChange', { volume, oldVolume });
    }
    #tell(event: string, payload?: object) {
      later(() => this.emit(event, payload));
    }
    #enter(status: Status, error?: object) {
      const oldStatus = this.status;
      this.status = status;
      this.#tell('statusChange', { status, oldStatus, error });
    }
    #want(isPlaying: boolean) {
      const oldIsPlaying = this.playing;
      this.#playing = isPlaying;
      if (this.playing !== oldIsPlaying)
        this.#tell('playingChange', { isPlaying: this.playing, oldIsPlaying });
    }
    #goOn(seconds: number) {
      if (!this.playing) return;
      this.#position += seconds * this.playbackRate;
      this.#sinceUpdate += seconds;
      if (this.timeUpdateEventInterval > 0 && this.#sinceUpdate >= this.timeUpdateEventInterval) {
        this.#sinceUpdate = 0;
        this.#tell('timeUpdate', { currentTime: this.#position, bufferedPosition: this.duration });
      }
      if (this.#position < this.duration) return;
      this.#position = this.loop ? 0 : this.duration;
      this.#tell('playToEnd');
      if (!this.loop) this.#want(false);
    }
    #load(source: Source) {
      const uri = addressOf(source);
      this.source = uri;
      this.#position = 0;
      if (!uri) return this.#enter('idle');
      this.#enter('loading');
      timers.setTimeout(() => void this.#loaded(uri), LOADING_MS);
    }
    async #loaded(uri: string) {
      const message = await network.findFault(uri);
      if (this.source !== uri || this.isReleased) return;
      if (message) return this.#enter('error', { message });
      this.duration = world.trackLength;
      this.#tell('sourceLoad', { videoSource: { uri }, duration: this.duration });
      this.#enter('readyToPlay');
      if (this.#playing) this.#tell('playingChange', { isPlaying: true, oldIsPlaying: false });
    }
    play() {
      this.#want(true);
    }
    pause() {
      this.#want(false);
    }
    replace(source: Source) {
      this.#load(source);
    }
    async replaceAsync(source: Source) {
      this.#load(source);
    }
    seekBy(seconds: number) {
      this.#position = Math.max(0, this.#position + seconds);
    }
    replay() {
      this.#position = 0;
      this.#want(true);
    }
    override release() {
      this.#playing = false;
      timers.clearInterval(this.#timer);
      world.videos = world.videos.filter((one) => one !== this);
      super.release();
    }
  };
}
