import type { Device } from '../Device';
import { SharedObject } from './objects';

const LOADING_MS = 40;

/** What simple phones have. A player keeps its own until it is released, also while it is paused. */
const DECODERS = 4;

type Source = string | { uri?: string } | null;

/** The app steers videos, and hears no more of them than their first frame. */
export function createVideoPlayer({ world, timers, network }: Device) {
  return class VideoPlayer extends SharedObject {
    source?: string;
    status = 'idle';
    #isWanted = false;

    constructor(source: Source) {
      super();
      world.videos.push(this);
      if (world.videos.length > DECODERS) world.errors.push('No decoder is left for another video');
      this.source = typeof source === 'string' ? source : source?.uri;
      if (this.source) timers.setTimeout(() => void this.#load(this.source!), LOADING_MS);
    }
    async #load(uri: string) {
      const fault = await network.findFault(uri);
      if (!this.isReleased) this.status = fault ? 'error' : 'readyToPlay';
    }
    get playing() {
      return this.#isWanted && this.status === 'readyToPlay';
    }
    play() {
      this.#isWanted = true;
    }
    pause() {
      this.#isWanted = false;
    }
    override release() {
      world.videos = world.videos.filter((one) => one !== this);
      super.release();
    }
  };
}
