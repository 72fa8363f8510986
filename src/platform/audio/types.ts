/** What the queue player has to know of a track; whoever fills the queue may keep more in it. */
export interface QueueTrack {
  url: string;
  title: string;
  artist: string;
  /** The cover's address. */
  artwork: string;
  /** In seconds; used until the player knows better. */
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

  /** Replaces the tracks and makes one of them active; with `play`, it starts as soon as it can. */
  replace(tracks: readonly Track[], options: { index: number; play: boolean }): void;
  append(tracks: readonly Track[]): void;
  /** Replaces the tracks around the active one, which keeps playing and is now at `index`. */
  surround(tracks: readonly Track[], index: number): void;
  /** Removes the tracks after the active one, and returns them. */
  removeUpcoming(): Track[];
  /** Continues playing, or stays paused, at `position` of the other track. */
  skipTo(index: number): void;
  skipToNext(): void;
  skipToPrevious(): void;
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
  /** Whether the listener wants to hear it, which a track that loads or fails doesn't change. */
  isWanted(): boolean;
  progress(): PlaybackProgress;
}

/** One sound by itself, apart from the queue. */
export interface Sound {
  /** Resolves once it plays, or was paused or removed first; rejects when it can't be played. */
  play(): Promise<void>;
  pause(): void;
  remove(): void;
}

export interface SoundOptions {
  loop?: boolean;
  /** Called when the sound has played to its end, which one that loops never does, or breaks off. */
  onEnd?: () => void;
}
