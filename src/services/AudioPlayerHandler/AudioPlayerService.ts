import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { setAudioMode, type QueueEvents } from '#/platform/audio';
import { AwaitedTrackAtom, type AwaitedTrack } from '#/states/Player/playbackAtoms';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import { PlayerUtils } from '#/states/Player/PlayerUtils';
import type { PlaylistItem } from '#/states/Player/playlistItems';
import { isOnlyStreamed } from './downloadedTracks';
import { PlayerTransformer, type AudioPlayerTrack } from './PlayerTransformer';
import { PlaylistPlayer } from './PlaylistPlayer';
import { SoundPlayerService } from './SoundPlayerService';
import type { PlayMode } from './startMode';

export type PlayerEvents = QueueEvents<AudioPlayerTrack>;
export type PlayerListeners = { [Name in keyof PlayerEvents]?: (payload: PlayerEvents[Name]) => unknown };

interface PlaylistRequest {
  playlist: readonly PlaylistItem[];
  /** Counts tracks, with the walls spread out. */
  activePlayableIdx: number;
  mode?: PlayMode;
}

/** All sound in the app: the queue, and previews beside it. Only one of the two plays at a time. */
class AudioPlayerServiceSingleton {
  readonly playlist = new PlaylistPlayer();
  private readonly sound = new SoundPlayerService();
  private activePlayer: PlaylistPlayer | SoundPlayerService | null = null;
  private listeners: PlayerListeners[] = [];
  /** Counts whatever the listener did last. */
  private latestWish = 0;
  /** Counts the queues requested, so that one that is ready late doesn't replace a newer one. */
  private latestQueue = 0;
  /** Settles when the queue requested last is ready. */
  private arrival: Promise<void> = Promise.resolve();

  private readonly ownListeners: PlayerListeners = {
    playbackState: ({ state }) => {
      if (state !== 'playing' || this.activePlayer !== this.sound) return;
      this.activePlayer = this.playlist;
      this.sound.pause();
    },
    remoteJumpForward: ({ interval }) => this.playlist.forceSeekTo(interval),
    remoteJumpBackward: ({ interval }) => this.playlist.forceSeekTo(-interval),
    remoteSeek: ({ position }) => this.playlist.seekTo(position),
    remoteNext: () => {
      this.cancelWish();
      this.sound.pause();
      this.playlist.player.skipToNext();
    },
    remotePrevious: () => {
      this.cancelWish();
      this.sound.pause();
      this.playlist.player.skipToPrevious();
    },
  };

  constructor() {
    setAudioMode(true);
  }

  notifyListeners<Name extends keyof PlayerEvents>(event: Name, payload: PlayerEvents[Name]) {
    for (const listeners of this.listeners) listeners[event]?.(payload);
  }

  /** Removes the previous listeners. */
  setListeners(...listeners: PlayerListeners[]) {
    this.listeners = [this.ownListeners, ...listeners];
  }

  async initialize() {
    return this.playlist.initialize();
  }

  /** What is still being read won't play: the listener has done something else. */
  cancelWish() {
    this.latestWish++;
    AppAtomStore.set(AwaitedTrackAtom, null);
  }

  /**
   * Comes before whatever has to be read before it plays; until then, `track` is shown as playing. The function that it
   * returns is called once that has been read, and tells whether the listener did nothing else since.
   */
  beginWish(track?: AwaitedTrack) {
    const wish = ++this.latestWish;
    AppAtomStore.set(AwaitedTrackAtom, track ?? null);
    const { player } = this.playlist;
    const wasPlaying = player.isWanted();
    // A phone's lock screen pauses the player itself.
    const isPaused = () => wasPlaying && player.state().state === 'paused';
    return () => {
      if (wish !== this.latestWish) return false;
      AppAtomStore.set(AwaitedTrackAtom, null);
      return !isPaused();
    };
  }

  async getPlayingUrl() {
    return this.activePlayer?.getPlayingUrl() ?? null;
  }

  async pause() {
    this.cancelWish();
    await this.arrival;
    this.activePlayer?.pause();
  }

  /** Resolves once the preview plays. */
  async playPreview({ previewUrl, loop }: { previewUrl: string; loop?: boolean }) {
    this.cancelWish();
    this.playlist.pause();
    this.activePlayer = this.sound;
    await this.sound.setPlayable(previewUrl, loop);
  }

  /** Preloads the next preview; `null` releases it. */
  preparePreview(previewUrl: string | null, loop?: boolean) {
    this.sound.prepare(previewUrl, loop);
  }

  async playPlaylist(request: PlaylistRequest) {
    this.cancelWish();
    this.sound.pause();
    this.activePlayer = this.playlist;
    this.arrival = this.fillQueue(++this.latestQueue, request);
    await this.arrival;
  }

  private async fillQueue(id: number, { playlist, activePlayableIdx, mode }: PlaylistRequest) {
    let playables = PlayerUtils.flatPlaylist(playlist);
    // Any await here would let the screens render first, and delay the sound.
    if (!playables.every(({ itemReleaseId }) => isOnlyStreamed(itemReleaseId))) {
      playables = await Promise.all(playables.map(PlayerTransformer.overrideStreamingData));
    }
    if (id !== this.latestQueue) return;
    const tracks = playables.map(PlayerTransformer.toPlayerPlayableTrack);
    // A preview that was started in the meantime is the newer request, so the queue waits.
    const isHeard = this.activePlayer === this.playlist;
    this.playlist.setPlayable(tracks, activePlayableIdx, isHeard ? mode : 'force-pause');
  }

  /** A track that has been downloaded meanwhile plays from its file, and one that was removed from its stream again. */
  async renewAddresses() {
    const playables = PlayerUtils.flatPlaylist(AppAtomStore.get(PlayerContext)?.playlist ?? []);
    const present = await Promise.all(playables.map(PlayerTransformer.overrideStreamingData));
    const tracks = present.map(PlayerTransformer.toPlayerPlayableTrack);
    this.playlist.mapTracks((held) => tracks.find(({ hash }) => hash === held.hash) ?? held);
  }

  /** Loads what played last, paused, unless the listener was quicker. A preview plays on. */
  async restoreQueue() {
    const context = AppAtomStore.get(PlayerContext);
    if (this.latestQueue > 0 || !context) return;
    this.activePlayer ??= this.playlist;
    this.arrival = this.fillQueue(++this.latestQueue, { ...context, mode: 'force-pause' });
    await this.arrival;
  }

  /** Of the queue, also while a preview plays. */
  async playingProgress() {
    return this.playlist.player.progress();
  }

  async pauseAutoplay() {
    this.playlist.cachePlaylist();
  }

  async resumeAutoplay() {
    this.playlist.restorePlaylist();
  }

  /** Ends everything and forgets the queue. */
  async destroy() {
    this.cancelWish();
    this.latestQueue++;
    this.sound.pause();
    this.playlist.reset();
  }

  /** In seconds from the start, or from the present position. */
  async seekTo(position: number, relative = false) {
    if (relative) this.playlist.forceSeekTo(position);
    else this.playlist.seekTo(position);
  }

  async playOrPause() {
    this.cancelWish();
    // Right after the start, there is no queue yet.
    void this.restoreQueue();
    await this.arrival;
    this.playlist.playOrPause();
  }

  onSoundPlaybackEnded(callback: () => void) {
    this.sound.setOnPlaybackEnded(callback);
  }

  removeOnSoundPlaybackEnded() {
    this.sound.removeOnPlaybackEnded();
  }

  async pausePreview() {
    this.sound.removeOnPlaybackEnded();
    this.sound.pause();
  }
}

export const AudioPlayerService = new AudioPlayerServiceSingleton();
