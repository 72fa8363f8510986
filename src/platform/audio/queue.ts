import { clamp } from '#/utils/clamp';

export interface Queue<Track> {
  readonly tracks: readonly Track[];
  /** The active track's; -1 without tracks. */
  readonly index: number;
}

export const EMPTY_QUEUE: Queue<never> = { tracks: [], index: -1 };

export const createQueue = <Track>(tracks: readonly Track[], index: number): Queue<Track> =>
  tracks.length === 0 ? EMPTY_QUEUE : { tracks, index: clamp(index, 0, tracks.length - 1) };

export const activeOf = <Track>({ tracks, index }: Queue<Track>): Track | null => tracks[index] ?? null;

/** The queue with its next or previous track active; null beyond its ends. */
export const step = <Track>({ tracks, index }: Queue<Track>, by: 1 | -1): Queue<Track> | null =>
  tracks[index + by] === undefined ? null : { tracks, index: index + by };
