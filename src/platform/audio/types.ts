/** What the queue player has to know of a track; whoever fills the queue may keep more in it. */
export interface QueueTrack {
  url: string;
  title: string;
  artist: string;
  /** The cover's address. */
  artwork: string;
  /** In seconds; stands in until the player knows better. */
  duration: number;
}

export type PlaybackStateName =
  | 'none'
  | 'loading'
  | 'buffering'
  | 'playing'
  | 'paused'
  /** The last track of the queue is over. */
  | 'ended'
  | 'error';

export interface PlaybackReport {
  state: PlaybackStateName;
  error?: string;
}

/** In seconds. */
export interface PlaybackProgress {
  position: number;
  duration: number;
}

/** What the listener pressed on the lock screen, in the notification or on a headset. */
export interface RemoteEvents {
  remotePlay: object;
  remotePause: object;
  remoteStop: object;
  remoteNext: object;
  remotePrevious: object;
  /** In seconds. */
  remoteJumpForward: { interval: number };
  remoteJumpBackward: { interval: number };
  remoteSeek: { position: number };
}

export interface QueueEvents<Track> extends RemoteEvents {
  activeTrackChanged: { track?: Track; index?: number };
  playbackState: PlaybackReport;
  /** Once a second while a track plays, and whenever the position changes otherwise. */
  progressUpdated: PlaybackProgress;
  /** The system's own controls have moved the player within the track. Comes before the new position. */
  systemSeek: object;
}

/** Plays one track of a queue at a time, in the background too. Without a track every command does nothing. */
export interface QueuePlayer<Track extends QueueTrack> {
  /** Comes before everything else. */
  setUp(): void;
  on<Name extends keyof QueueEvents<Track>>(
    name: Name,
    listener: (payload: QueueEvents<Track>[Name]) => void,
  ): () => void;

  /** Puts other tracks in and makes one of them active; it plays as soon as it can when `play` is true. */
  replace(tracks: readonly Track[], options: { index: number; play: boolean }): void;
  append(tracks: readonly Track[]): void;
  /** Puts other tracks around the active one, which plays on and has its place at `index`. */
  surround(tracks: readonly Track[], index: number): void;
  /** Takes out what comes after the active track, and returns it. */
  removeUpcoming(): Track[];
  /** Goes on playing, or stays paused, from `position` of the other track on. */
  skipTo(index: number, position?: number): void;
  skipToNext(position?: number): void;
  skipToPrevious(position?: number): void;
  play(): void;
  pause(): void;
  /** Pauses at the track's start and leaves the lock screen. */
  stop(): void;
  seekTo(position: number): void;
  /** Stops and forgets the queue. */
  reset(): void;

  queue(): readonly Track[];
  activeTrack(): Track | null;
  activeIndex(): number | null;
  state(): PlaybackReport;
  progress(): PlaybackProgress;
}

/** One sound by itself, apart from the queue. */
export interface Sound {
  /** Resolves once it sounds, or was paused or removed before; rejects when it can't be played. */
  play(): Promise<void>;
  pause(): void;
  isPlaying(): boolean;
  isBuffering(): boolean;
  remove(): void;
}

export interface SoundOptions {
  loop?: boolean;
  /** Called when the sound has played to its end; one that loops has none. */
  onEnd?: () => void;
}
