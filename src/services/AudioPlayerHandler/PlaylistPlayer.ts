import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { createQueuePlayer } from '#/platform/audio';
import { PlayingStateAtom } from '#/states/Player/playbackAtoms';
import { clamp } from '#/utils/clamp';
import type { AudioPlayerTrack } from './PlayerTransformer';
import { decideStart, type PlayMode } from './startMode';

/** A player that has reached the end may report being paused just before it. */
const END_TOLERANCE_SECONDS = 0.2;

/** The queue: what plays, and what comes after it. */
export class PlaylistPlayer {
  readonly player = createQueuePlayer<AudioPlayerTrack>();
  /** The following tracks, while the queue has to stop after the active one. */
  private cachedPlaylist: AudioPlayerTrack[] | null = null;
  private isUsable: boolean | null = null;

  /** The first call sets the player up. */
  initialize() {
    if (this.isUsable !== null) return this.isUsable;
    try {
      this.player.setUp();
      this.isUsable = true;
    } catch (error) {
      LoggerService.warn('Audio Player Handler', { error });
      this.isUsable = false;
    }
    return this.isUsable;
  }

  setPlayable(tracks: readonly AudioPlayerTrack[], activeIndex: number, mode?: PlayMode) {
    // Without tracks the app shows no player, so nobody could stop what plays.
    if (tracks.length === 0) return this.reset();
    this.initialize();
    const index = clamp(activeIndex, 0, tracks.length - 1);
    const start = decideStart(mode, tracks, index, {
      queue: this.player.queue(),
      activeIndex: this.player.activeIndex(),
      isPlaying: this.player.isWanted(),
    });

    if (start.do === 'stay' || start.do === 'go-on') {
      this.cachedPlaylist = null;
      this.player.surround(tracks, index);
      if (start.do === 'go-on') this.player.play();
    } else if (start.do === 'skip') {
      this.player.skipTo(index);
      this.player.play();
    } else {
      this.cachedPlaylist = null;
      this.player.replace(tracks, { index, play: start.play });
    }
  }

  /** Changes the tracks that it holds. What sounds plays on. */
  mapTracks(change: (track: AudioPlayerTrack) => AudioPlayerTrack) {
    this.cachedPlaylist = this.cachedPlaylist?.map(change) ?? null;
    this.player.surround(this.player.queue().map(change), this.player.activeIndex() ?? 0);
  }

  playOrPause() {
    if (AppAtomStore.get(PlayingStateAtom)) this.player.pause();
    else this.player.play();
  }

  pause() {
    this.player.pause();
  }

  getPlayingUrl() {
    return this.player.activeTrack()?.url ?? null;
  }

  seekTo(position: number) {
    this.player.seekTo(position);
  }

  /** Moves by some seconds, but never out of the track. */
  forceSeekTo(delta: number) {
    const { position, duration } = this.player.progress();
    this.player.seekTo(clamp(position + delta, 0, duration));
  }

  /** The queue stops after the active track until it is restored. */
  cachePlaylist() {
    this.cachedPlaylist = [...this.player.removeUpcoming(), ...(this.cachedPlaylist ?? [])];
  }

  /** A track that has ended meanwhile starts over. */
  restorePlaylist() {
    if (!this.cachedPlaylist) return;
    const { position, duration } = this.player.progress();
    const hasEnded = this.player.state().state !== 'playing' && duration - position <= END_TOLERANCE_SECONDS;
    this.player.append(this.cachedPlaylist);
    this.cachedPlaylist = null;
    if (!hasEnded) return;
    this.player.seekTo(0);
    this.player.play();
  }

  reset() {
    this.cachedPlaylist = null;
    try {
      this.player.reset();
    } catch (error) {
      LoggerService.debug('Error resetting player', { error });
    }
  }
}
